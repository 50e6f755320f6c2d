import { array } from '@habitra/utils'
import { skipToken, useQuery, type QueryFunction, type QueryKey } from '@tanstack/react-query'
import { useState } from 'react'
import {
  extendResult,
  getTotals,
  useEndReached,
  useReducedInfiniteQuery,
  type PagedQueryOptions,
  type PageFetcher,
} from './queries'
import { useDebounce } from './timers'

/** An option as select fields and filters read it by themselves. */
export interface SelectOption {
  label: string
  value: unknown
}

/** The options of a select field, page after page. */
function useOptions<T, Key extends QueryKey>(
  queryKey: Key,
  fetchPage: PageFetcher<T, Key>,
  queryOptions?: PagedQueryOptions<T, Key>,
) {
  const query = useReducedInfiniteQuery(queryKey, fetchPage, queryOptions)
  const { isFetching, isLoadingError, isFetchNextPageError, fetchNextPage, refetch } = query
  return {
    query,
    options: query.reducedData,
    ...getTotals(query.data),
    totalRecordsLoaded: query.reducedData.length,
    filtering: false,
    flatListProps: { onEndReached: useEndReached(queryKey, query) },
    /** Reads again what could not be read; there only then. */
    onRetry:
      (isLoadingError || isFetchNextPageError) && !isFetching
        ? () => void (isFetchNextPageError ? fetchNextPage() : refetch())
        : undefined,
  }
}

export type SelectQueryOptions = {
  initialValue?: string
  /** How long the search text has to stay unchanged before the options follow it. */
  inputDebounceInterval?: number
}

/** Options that a select field searches by text. */
export function useSelectQueryBase<T, Key extends QueryKey = QueryKey>(
  getQueryKey: (search: string) => Key,
  fetchPage: PageFetcher<T, Key>,
  queryOptions?: PagedQueryOptions<T, Key>,
  { initialValue = '', inputDebounceInterval = 0 }: SelectQueryOptions = {},
) {
  const [search, setSearch] = useState(initialValue)
  const debouncedSearch = useDebounce(search, inputDebounceInterval)
  return {
    ...useOptions(getQueryKey(debouncedSearch), fetchPage, queryOptions),
    onTextInputChange: (text = '') => setSearch(text),
  }
}

export type SelectQueryValueOptions<T> = {
  inputDebounceInterval?: number
  /** The second member of the key names the field's value: an id or a list of ids. */
  getInitialQueryKey?: () => QueryKey
  getInitialValue?: QueryFunction<T>
  getInitialValues?: QueryFunction<T[]>
  initialValueQueryEnabled?: boolean
  /** Leaves what the field holds at the head of the options also while somebody searches. */
  keepValueInSearch?: boolean
}

/** As `useSelectQueryBase`, with what the field holds already at the head of the options. */
export function useFormikSelectQueryBase<T, Key extends QueryKey = QueryKey>(
  getQueryKey: (search: string) => Key,
  fetchPage: PageFetcher<T, Key>,
  queryOptions?: PagedQueryOptions<T, Key>,
  {
    inputDebounceInterval = 0,
    getInitialQueryKey,
    getInitialValue,
    getInitialValues,
    initialValueQueryEnabled,
    keepValueInSearch = false,
  }: SelectQueryValueOptions<T> = {},
) {
  const [search, setSearch] = useState('')
  const debouncedSearch = useDebounce(search, inputDebounceInterval)

  const valueKey = getInitialQueryKey?.()
  const fetchValue: QueryFunction<T | T[]> | undefined = getInitialValue ?? getInitialValues
  const hasValue = Boolean(fetchValue && valueKey?.[1])
  const value = useQuery({
    queryKey: valueKey ?? [],
    queryFn: hasValue && fetchValue ? fetchValue : skipToken,
    enabled: initialValueQueryEnabled !== false,
  })

  const {
    query,
    options: loaded,
    ...rest
  } = useOptions(getQueryKey(search && debouncedSearch), fetchPage, {
    ...queryOptions,
    // A value that can't be read, or isn't to be, doesn't keep the resident from choosing another.
    enabled: !value.isLoading,
  })
  const held = hasValue && (keepValueInSearch || !search) ? value.data : undefined
  const options = held === undefined ? loaded : array.dedupeCollections(loaded, Array.isArray(held) ? held : [held])
  return {
    ...rest,
    query: extendResult(query, { reducedData: options }),
    options,
    isLoading: query.isLoading,
    onTextInputChange: (text = '') => setSearch(text),
  }
}
