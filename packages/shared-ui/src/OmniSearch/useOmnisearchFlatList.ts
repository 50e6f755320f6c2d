import {
  useDebounce,
  useEffectStore,
  useFlatListQuery,
  type PagedQueryOptions,
  type PaginatedResponse,
} from '@habitra/hooks'
import type { QueryKey } from '@tanstack/react-query'
import { useRef } from 'react'
import type { TextInput, View } from 'react-native'
import {
  closedState,
  isCharacter,
  reducer,
  type OmniSearchAction,
  type OmniSearchEffect,
  type OmniSearchState,
} from './reducer'
import type { OmniSearchResult } from './types'

/** Milliseconds that the text has to stay unchanged before it is searched. */
const REST = 350

/** Of a text field, or of a row in the browser. */
export interface OmniSearchKeyEvent {
  key?: string
  nativeEvent?: { key: string }
  metaKey?: boolean
  ctrlKey?: boolean
  preventDefault: () => void
  stopPropagation: () => void
}

type OmniSearchOptions = PagedQueryOptions<OmniSearchResult> & { onClose?: () => void }

/** The state of a search palette, and the results of its text. */
export function useOmnisearchFlatList(
  queryKey: QueryKey,
  fetchPage: (request: { pageParam: number; searchQuery: string }) => Promise<PaginatedResponse<OmniSearchResult>>,
  { onClose, ...queryOptions }: OmniSearchOptions = {},
) {
  const searchInputRef = useRef<TextInput>(null)
  const contentRef = useRef<View>(null)
  const [state, dispatch] = useEffectStore<OmniSearchState, OmniSearchAction, OmniSearchEffect>(
    closedState,
    reducer,
    () => searchInputRef.current?.focus(),
  )
  const searchQuery = useDebounce(state.searchQuery, REST)
  const flatListQuery = useFlatListQuery<OmniSearchResult>(
    [...queryKey, searchQuery],
    ({ pageParam = 1 }) => fetchPage({ pageParam, searchQuery }),
    { enabled: state.visible, ...queryOptions },
  )
  const { totalRecords } = flatListQuery

  const onInputKeyDown = (event: OmniSearchKeyEvent) => {
    const key = getKey(event)
    if (['Escape', 'ArrowUp', 'ArrowDown', 'Enter'].includes(key)) take(event)
    dispatch({ type: 'inputKeyDown', payload: { key, totalRecords } })
  }

  const onItemKeyDown = (event: OmniSearchKeyEvent) => {
    const key = getKey(event)
    // Such as copying.
    if (event.metaKey || event.ctrlKey) return
    // The browser would write the letter again into the input, and go on from there with the Tab key.
    if (isCharacter(key) || ['Escape', 'ArrowDown', 'ArrowUp', 'Backspace', 'Tab'].includes(key)) take(event)
    dispatch({ type: 'itemKeyDown', payload: { key, totalRecords } })
  }

  return {
    ...state,
    flatListQuery,
    onOpen: () => dispatch({ type: 'open' }),
    onClose: () => {
      onClose?.()
      dispatch({ type: 'close' })
    },
    onSearch: (query: string) => dispatch({ type: 'search', payload: { query } }),
    onInputKeyDown,
    onItemKeyDown,
    searchInputRef,
    contentRef,
  }
}

const getKey = ({ key, nativeEvent }: OmniSearchKeyEvent) => key ?? nativeEvent?.key ?? ''

function take(event: OmniSearchKeyEvent) {
  event.preventDefault()
  event.stopPropagation()
}
