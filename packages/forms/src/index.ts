export {
  Adornment,
  AnimatedTextInputFieldLabel,
  buildUploadcareUrl,
  CheckboxBase,
  clamp,
  ColorInputField,
  ColorPicker,
  cropPercToPx,
  CurrencyInputField,
  DateInputField as LegacyDateInputField,
  EndCapStyle,
  FieldSeparator,
  FormActions,
  FormSection,
  FormSections,
  FormTitle,
  getFileMeta,
  getImageSize,
  getInitialImageCrop,
  getIsValidFiletype,
  HueSlider,
  InputLabel,
  IntlPhoneInputField,
  invlerp,
  isAssetTooLarge,
  isTooLarge,
  isUploadcareFile,
  LargeRadioCard,
  lerp,
  NumberInputField,
  PasswordInputField,
  PhoneInputField,
  Radio,
  roundToNearest,
  SliderBase,
  SliderContainer,
  SliderHandle,
  SliderRange,
  SliderTrack,
  SmallRadioCard,
  StaticFieldBase,
  StaticTextField,
  SwitchBase,
  TextareaField,
  TextInput,
  TextInputField,
  TextInputFieldBase,
  TextInputFieldHelperText,
  UploadcareProvider,
  useAnimatedTextInputFieldLabel,
  useDatePickerField,
  useKeyPress,
  useServerFiles,
  useServerImages,
  useSliderPercent,
  useSliderTrackWidth,
  useTextInputAdornment,
  useTextInputAutocomplete,
  useTextInputEvents,
  useTextInputStyles,
  useUploadcareConfig,
  VerificationInput,
  WeekdayPicker,
} from '@habitra/shared-ui'
export { FormButtonGroup } from './bindings/FormButtonGroup'
export { FormCheckbox } from './bindings/FormCheckbox'
export { FormCheckboxGroup } from './bindings/FormCheckboxGroup'
export { FormColorInputField } from './bindings/FormColorInputField'
export { FormColorPickerField } from './bindings/FormColorPickerField'
export { FormCurrencyInputField } from './bindings/FormCurrencyInputField'
export { FormDateInputField } from './bindings/FormDateInputField'
export { FormDatePickerField, useFormDatePickerField } from './bindings/FormDatePickerField'
export { FormDateRangeInputField, FormDateRangePickerField } from './bindings/FormDateRangeFields'
export { FormFileUploadField } from './bindings/FormFileUploadField'
export { FormImageUploadField } from './bindings/FormImageUploadField'
export { FormIntlPhoneInputField } from './bindings/FormIntlPhoneInputField'
export { FormMultiSelectField } from './bindings/FormMultiSelectField'
export { FormNumberInputField } from './bindings/FormNumberInputField'
export { FormPasswordInputField } from './bindings/FormPasswordInputField'
export { FormPhoneInputField } from './bindings/FormPhoneInputField'
export { FormRadioGroup } from './bindings/FormRadioGroup'
export { FormSelectField } from './bindings/FormSelectField'
export { FormSlider } from './bindings/FormSlider'
export { FormStaticTextField } from './bindings/FormStaticTextField'
export { FormSwitch } from './bindings/FormSwitch'
export { FormTextareaField } from './bindings/FormTextareaField'
export { FormTextInputField } from './bindings/FormTextInputField'
export { FormTimeInputField, FormTimePickerField } from './bindings/FormTimeFields'
export { FormVerificationInputField } from './bindings/FormVerificationInputField'
export { FormWeekdayPicker } from './bindings/FormWeekdayPicker'
export { LegacyFormDateInputField } from './bindings/LegacyFormDateInputField'
export { useFieldBinding, type FormFieldBinding } from './bindings/useFieldBinding'
export { ButtonGroup } from './fields/ButtonGroup'
export { ColorPickerField, type ColorPickerFieldProps } from './fields/ColorPickerField'
export {
  fromDateObject,
  fromDateRangeValue,
  isDateValue,
  numberValuesToStringObject,
  stringObjectToNumberValues,
  toDateObject,
  toDateRangeValue,
  type DateObject,
  type DateRangeValue,
} from './dates/dateValues'
export { yupDateObject, yupDateRangeObject } from './dates/dateSchemas'
export { yupTime, type TimeValue } from './dates/timeSchema'
export { DateInputField, type DateInputFieldProps } from './dates/DateInputField'
export { DatePickerField, type DatePickerFieldProps } from './dates/DatePickerField'
export { DateRangeInputField, type DateRangeInputFieldProps } from './dates/DateRangeInputField'
export { DateRangePickerField, type DateRangePickerFieldProps } from './dates/DateRangePickerField'
export {
  Checkbox,
  CheckboxGroup,
  CheckboxGroupBase,
  CheckboxLabel,
  CheckboxLabel as RadioLabel,
  CheckboxLabel as SwitchLabel,
  CheckboxLabel as UploadFieldLabel,
  RadioGroup,
  RadioGroupBase,
  Switch,
} from './fields/labelledControls'
export { FileUploadField, ImageUploadField } from './fields/uploadFields'
export { Slider, type SliderProps } from './fields/Slider'
export { SearchInput, type SearchInputProps } from './fields/SearchInput'
export { TimeInputField, type TimeInputFieldHandle, type TimeInputFieldProps } from './times/TimeInputField'
export { TimePickerField, type TimePickerFieldProps } from './times/TimePickerField'
export * from './form/accessors'
export { Form } from './form/Form'
export { FormDebug } from './form/FormDebug'
export { FormField, FormHelpers, type FormFieldRenderProps, type FormHelpersRenderProps } from './form/FormField'
export { FormSubmit } from './form/FormSubmit'
export type { FormSubmitHelpers } from './form/store'
export { FacesRating, type FacesRatingProps } from './ratings/FacesRating'
export { LikeButtonGroup, type LikeButtonGroupProps } from './ratings/LikeButtonGroup'
export { Rating, type RatingProps } from './ratings/Rating'
export { MultiSelectField } from './selects/MultiSelectField'
export { SelectField } from './selects/SelectField'
export { SelectListBox } from './selects/SelectListBox'
export { useFormSelectQuery, useFormSelectQueryBase, useSelectQuery } from './selects/selectQueries'
export { useSelectReducer } from './selects/useSelectReducer'
export { FormStepFields, FormSteps, type FormStepConfig } from './steps/FormSteps'
export { FormStepsIndicator } from './steps/FormStepsIndicator'
export { useFormSteps } from './steps/useFormSteps'
