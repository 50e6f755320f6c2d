export {
  FormikButtonGroup,
  FormikCheckbox,
  FormikCheckboxGroup,
  FormikRadioGroup,
  FormikSlider,
  FormikSwitch,
} from './choiceFields'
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
} from './textFields'
