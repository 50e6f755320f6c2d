import { useState } from 'react'
import type { TextInputSelectionChangeEvent } from 'react-native'

/** Typing always adds at the end, and deleting takes the last character away. */
export function useCaretAtEnd({ length }: string) {
  const [selection, setSelection] = useState<{ start: number; end: number }>()
  return {
    selection,
    onSelectionChange: ({ nativeEvent: { selection } }: TextInputSelectionChangeEvent) => {
      if (selection.start !== length || selection.end !== length) setSelection({ start: length, end: length })
    },
    /** The next text ends elsewhere. */
    release: () => setSelection(undefined),
  }
}
