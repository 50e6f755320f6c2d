import { Platform, type TextStyle } from 'react-native'
import { TextInputField, type TextInputFieldProps } from '../TextInputField'

/** A text field of several lines. */
export const TextareaField = ({ textInputProps, ...props }: TextInputFieldProps) => (
  <TextInputField
    {...props}
    textInputProps={{
      multiline: true,
      numberOfLines: 3,
      textAlignVertical: 'top',
      ...textInputProps,
      style: [{ minHeight: 98 }, Platform.OS === 'web' && growing, textInputProps?.style],
    }}
  />
)

/** Browsers let a field grow with its text only when told so. The phone's types don't know these styles. */
const growing = { resize: 'vertical', fieldSizing: 'content' } as TextStyle
