import { useMemo } from 'react'
import { Platform } from 'react-native'

function getKey(item: unknown) {
  if (typeof item === 'object' && item !== null && 'id' in item && typeof item.id === 'number') return String(item.id)
  throw new Error(
    'keyExtractor could not find field "id". Please pass a keyExtractor function that matches your data model.',
  )
}

/** Gives what finds the key of a record: its numeric `id`. */
export const useKeyExtractor = () => getKey

/** What a list holds while nothing is there to show. It draws again for every new list, hence the memo. */
export const useLoadingItems = (count = 8) =>
  useMemo(() => Array.from({ length: count }, (_, id) => ({ id, label: '' })), [count])

/** Without the 1 an iPhone may draw the indicator in the middle of the list. */
export const useScrollIndicatorInsets = () => scrollIndicatorInsets

const scrollIndicatorInsets = { right: Platform.OS === 'ios' ? 1 : 0 }
