import { Clock } from '@habitra/icons'
import { TextInputField, type TextInputFieldProps } from '../TextInputField'
import { transformInputText } from './transformInputText'

export interface TimeInputFieldProps extends Omit<TextInputFieldProps, 'StartAdornment'> {
  /** A clock, unless it is null. */
  StartAdornment?: TextInputFieldProps['StartAdornment'] | null
}

/** A time of the 12-hour clock as text, such as "12:05 PM". */
export function TimeInputField({ StartAdornment = Clock, textInputProps = {}, ...props }: TimeInputFieldProps) {
  const { value = '', onChangeText } = textInputProps
  return (
    <TextInputField
      {...props}
      StartAdornment={StartAdornment ?? undefined}
      textInputProps={{
        ...textInputProps,
        placeholder: '12:00 PM',
        value,
        onChangeText: (text) => {
          // Not every keyboard names its keys.
          const keyPressed = text.length < value.length ? 'Backspace' : text.slice(-1)
          onChangeText?.(transformInputText(text, { keyPressed }))
        },
      }}
    />
  )
}
