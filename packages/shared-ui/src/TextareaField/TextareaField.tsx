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
      style: [{ minHeight: 98 }, Platform.OS === 'web' && resizable, textInputProps?.style],
    }}
  />
)

/** A style of browsers, which the phone's types don't know. */
const resizable = { resize: 'vertical' } as TextStyle
