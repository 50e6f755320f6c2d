import { dateStringAsYouType } from '@habitra/utils'
import { useState } from 'react'
import { Platform, type TextInputProps } from 'react-native'
import { useKitTexts } from '../kitTexts'
import { TextInputField, type TextInputFieldProps } from '../TextInputField'

export interface DateInputFieldProps extends TextInputFieldProps {
  format?: 'mm/dd/yyyy' | 'yyyy-mm-dd'
}

/** A date as text, whose separators come by themselves while typing. */
export function DateInputField({ format = 'mm/dd/yyyy', textInputProps = {}, ...props }: DateInputFieldProps) {
  const { value = '', onChangeText } = textInputProps
  const { yearDigits } = useKitTexts()
  const caret = useCaret(value)

  return (
    <TextInputField
      {...props}
      textInputProps={{
        ...textInputProps,
        ...caret,
        autoComplete: 'off',
        autoCorrect: false,
        autoCapitalize: 'none',
        placeholder: format.replace('yyyy', yearDigits),
        value,
        onChangeText: (text) => onChangeText?.(dateStringAsYouType(text, format.replace('mm', 'MM'))),
      }}
    />
  )
}

/** Browsers put the caret behind a text that was rewritten; phones keep it in its place themselves. */
function useCaret(value: string): Pick<TextInputProps, 'selection' | 'onSelectionChange'> {
  const [kept, setKept] = useState<{ start: number; end?: number }>({ start: 0 })
  if (Platform.OS !== 'web') return {}
  return {
    selection: kept.start && kept.end !== undefined ? kept : undefined,
    onSelectionChange: ({ nativeEvent: { selection } }) => {
      const { start, end } = selection
      const isWholeText = start === 0 && end === value.length
      const caret = end === kept.end ? end : start
      setKept(isWholeText ? selection : { start: caret, end: caret })
    },
  }
}
