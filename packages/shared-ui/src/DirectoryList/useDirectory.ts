import Fuse from 'fuse.js/basic'
import { useMemo, useRef, useState } from 'react'
import type { SectionList } from 'react-native'
import {
  keepLabels,
  toLabelledItem,
  toSections,
  type DirectoryConfig,
  type DirectorySection,
  type LabelledItem,
} from './sections'

export interface DirectoryOptions<Item> {
  data: readonly Item[]
  config: DirectoryConfig<Item>
  emptyListText?: string
  isLoading?: boolean
  /** Together with `isLoading`: the first read has failed. */
  error?: Error | null
  refreshing?: boolean
  onRefresh?: () => void
}

/** The two halves of a searchable directory: `listProps` for `DirectoryList`, `searchProps` for `DirectorySearch`. */
export function useDirectory<Item extends object>({ data, config, ...list }: DirectoryOptions<Item>) {
  const sectionListRef = useRef<SectionList<LabelledItem<Item>, DirectorySection<Item>>>(null)
  const [value, setValue] = useState('')
  const { sections, index } = useIndex(data, config)
  const shown = value
    ? keepLabels(sections, new Set(index.search(value).map(({ item }) => item.directoryItemLabel)))
    : sections
  const onChangeText = (text: string) => {
    setValue(text)
    // The list may stand far below the few names that are found.
    sectionListRef.current?.getScrollResponder()?.scrollTo({ y: 0, animated: false })
  }

  return {
    listProps: {
      ...list,
      config,
      sectionListRef,
      data: shown,
      alphabetProps: {
        // The letters of what is shown: each one has a section, in the same place.
        alphabet: shown.map(({ title }) => title.toLowerCase()),
        onPress: (sectionIndex: number) =>
          sectionListRef.current?.scrollToLocation({ sectionIndex, itemIndex: 0, animated: false }),
      },
    },
    searchProps: { value, onChangeText, onClearInput: () => onChangeText('') },
  }
}

/** The compiler takes the search for a change of its index: this alone keeps both while somebody types. */
const useIndex = <Item extends object>(data: readonly Item[], config: DirectoryConfig<Item>) =>
  useMemo(() => {
    const items = data.map((item) => toLabelledItem(item, config))
    const keys = ['directoryItemLabel', 'directoryItemValue']
    return { sections: toSections(items), index: new Fuse(items, { keys, threshold: 0.4, ignoreDiacritics: true }) }
  }, [data, config])
