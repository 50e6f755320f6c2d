import { dateStringAsYouType } from '@habitra/utils'
import { useKitTexts } from '../kitTexts'
import { TextInputField, type TextInputFieldProps } from '../TextInputField'
import { useCaret } from '../TextInputField/useCaret'

export interface DateInputFieldProps extends TextInputFieldProps {
  format?: 'mm/dd/yyyy' | 'yyyy-mm-dd'
}

/** Perhaps without the zeros that typing brings. One digit of a year is the beginning of another one. */
const wholeDates = {
  'mm/dd/yyyy': /^\s*\d{1,2}([/. -])\d{1,2}\1\d{2,4}\s*$/,
  'yyyy-mm-dd': /^\s*\d{2,4}([/. -])\d{1,2}\1\d{1,2}\s*$/,
}

/** A date as text, whose separators come by themselves while typing. */
export function DateInputField({ format = 'mm/dd/yyyy', textInputProps = {}, ...props }: DateInputFieldProps) {
  const { value = '', onChangeText } = textInputProps
  const { yearDigits } = useKitTexts()
  const layOut = (text: string) => {
    const isPasted = Math.abs(text.length - value.length) > 1 && wholeDates[format].test(text)
    return dateStringAsYouType(isPasted ? text.replace(/\b\d\b/g, '0$&') : text, format.replace('mm', 'MM'))
  }
  const caret = useCaret((text, place) => {
    // Behind a separator that has put a zero in front, too.
    if (place === text.length) return layOut(text).length
    const digitsBefore = text.slice(0, place).replace(/\D/g, '').length
    return new RegExp(`^(\\D*\\d){0,${digitsBefore}}`).exec(layOut(text))?.[0].length ?? 0
  })

  return (
    <TextInputField
      {...props}
      textInputProps={{
        ...textInputProps,
        ...caret,
        onChange: (event) => {
          caret.onChange?.(event)
          textInputProps.onChange?.(event)
        },
        autoComplete: 'off',
        autoCorrect: false,
        autoCapitalize: 'none',
        placeholder: format.replace('yyyy', yearDigits),
        value,
        onChangeText: (text) => onChangeText?.(layOut(text)),
      }}
    />
  )
}
