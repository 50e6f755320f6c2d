export { MaskedPasswordField, MaskedPhoneField, MaskedTextField } from './MaskedFields'
export { useAccessoryView, useFieldManager, useFieldProps } from './useFieldManager'
