import { useState } from 'react'
import { Platform, type TextInputProps } from 'react-native'

/**
 * For fields that rewrite what is typed: browsers put the caret behind the new text, phones keep it in its place
 * themselves. `findCaret` gets what stands in the field and the caret in it, and tells where it belongs in the new text.
 */
export function useCaret(
  findCaret: (text: string, caret: number) => number,
): Pick<TextInputProps, 'selection' | 'onChange'> {
  const [selection, setSelection] = useState<{ start: number; end: number }>()
  if (Platform.OS !== 'web') return {}
  return {
    // Put in place once for each change: moving the caret is up to the resident.
    selection,
    onChange: ({ target }: { target: unknown }) => {
      if (!(target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement)) return
      const caret = findCaret(target.value, target.selectionStart ?? target.value.length)
      setSelection({ start: caret, end: caret })
    },
  }
}
