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
  const layOut = (text: string) => dateStringAsYouType(text, format.replace('mm', 'MM'))
  const caret = useCaret(layOut)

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

/** Browsers put the caret behind a text that was rewritten; phones keep it in its place themselves. */
function useCaret(rewrite: (text: string) => string): Pick<TextInputProps, 'selection' | 'onChange'> {
  const [selection, setSelection] = useState<{ start: number; end: number }>()
  if (Platform.OS !== 'web') return {}
  return {
    // Put in place once for each change: moving the caret is up to the resident.
    selection,
    onChange: ({ target }: { target: unknown }) => {
      if (!(target instanceof HTMLInputElement)) return
      const digitsBefore = target.value.slice(0, target.selectionStart ?? undefined).replace(/\D/g, '').length
      const textBefore = new RegExp(`^(\\D*\\d){0,${digitsBefore}}`).exec(rewrite(target.value))
      const caret = textBefore?.[0].length ?? 0
      setSelection({ start: caret, end: caret })
    },
  }
}
