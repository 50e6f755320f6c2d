import { useRef, type RefObject } from 'react'
import type { FlatList } from 'react-native'

/** For a list whose `scrollToIndex` may ask for a row that isn't drawn yet, and so has no place. */
export function useSoughtRow(list: RefObject<Pick<FlatList, 'scrollToEnd' | 'scrollToIndex'> | null>, count: number) {
  const soughtIndex = useRef<number>(undefined)
  return {
    // The end of the list draws more, until the row is among them.
    onScrollToIndexFailed: ({ index }: { index: number }) => {
      soughtIndex.current = index
      list.current?.scrollToEnd({ animated: false })
    },
    onContentSizeChange: () => {
      const index = soughtIndex.current
      soughtIndex.current = undefined
      if (index !== undefined && index < count)
        list.current?.scrollToIndex({ index, viewPosition: 0.5, animated: false })
    },
  }
}
