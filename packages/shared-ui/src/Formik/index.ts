export {
  FormikButtonGroup,
  FormikCheckbox,
  FormikCheckboxGroup,
  FormikRadioGroup,
  FormikSlider,
  FormikSwitch,
  FormikWeekdayPicker,
} from './choiceFields'
export { FormikFileUploadField } from './FormikFileUploadField'
export { FormikImageUploadField } from './FormikImageUploadField'
export { FormikStaticTextField } from './FormikStaticTextField'
export { FormikSubmit } from './FormikSubmit'
export {
  FormikColorInputField,
  FormikCurrencyInputField,
  FormikDateInputField,
  FormikIntlPhoneInputField,
  FormikIntlPhoneInputField as FormikIntlPhoneInputFieldBase,
  FormikNumberInputField,
  FormikPasswordInputField,
  FormikPhoneInputField,
  FormikTextareaField,
  FormikTextInputField,
  FormikTimeInputField,
} from './textFields'
export { useFormikFieldBinding } from './useFormikFieldBinding'
