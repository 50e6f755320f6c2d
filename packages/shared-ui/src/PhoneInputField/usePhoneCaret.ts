import type { TextInputProps } from 'react-native'
import { useCaret } from '../TextInputField/useCaret'

interface PhoneCaretOptions {
  /** Groups the number anew with each key. */
  layOut: (text: string) => string
  keyPressed: string
  onChange: TextInputProps['onChange']
}

/** Keeps the caret in its place among the digits. */
export function usePhoneCaret({ layOut, keyPressed, onChange }: PhoneCaretOptions) {
  const caret = useCaret((text, place) => {
    const next = layOut(text)
    if (next === text) return place
    // A complete number may begin otherwise than it was typed: its end is what stays.
    const digitsBehind = text.slice(place).replace(/\D/g, '').length
    const end = Math.max(next.search(new RegExp(`(\\d\\D*){${digitsBehind}}$`)), 0)
    // A blank that was deleted is back at once: the next key deletes the digit before it.
    return keyPressed === 'Backspace' ? next.slice(0, end).trimEnd().length : end
  })
  return {
    ...caret,
    onChange: (event) => {
      caret.onChange?.(event)
      onChange?.(event)
    },
  } satisfies TextInputProps
}
