import { useEffect, useRef, useState } from 'react'
import type { TextInputSelectionChangeEvent } from 'react-native'

/** Typing always adds at the end, and deleting takes the last character away. */
export function useCaretAtEnd({ length }: string) {
  const [selection, setSelection] = useState<{ start: number; end: number }>()
  /** A phone tells of the caret together with the text that moved it, before that text is drawn. */
  const end = useRef(length)
  useEffect(() => {
    end.current = length
  })
  return {
    selection,
    onSelectionChange: ({ nativeEvent: { selection } }: TextInputSelectionChangeEvent) => {
      const place = { start: end.current, end: end.current }
      if (selection.start !== place.start || selection.end !== place.end) setSelection(place)
    },
    /** The next text ends elsewhere. */
    release: (next: string) => {
      end.current = next.length
      setSelection(undefined)
    },
  }
}
