import { useRef, type RefObject } from 'react'
import type { ScrollView } from 'react-native'

/** For a list's `onContentSizeChange`: it goes to its end when entries join it there, also to those it opens with. */
export function useNewestInView(
  list: RefObject<Pick<ScrollView, 'scrollToEnd'> | null>,
  items: readonly { loading?: boolean }[],
) {
  const shown = useRef(items.filter(({ loading }) => !loading).length)
  return () => {
    if (items.length > shown.current) list.current?.scrollToEnd()
    shown.current = items.length
  }
}
