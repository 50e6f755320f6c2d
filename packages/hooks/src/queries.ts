import { isEqual } from '@habitra/utils'
import {
  onlineManager,
  useInfiniteQuery,
  useMutation,
  useQuery,
  useQueryClient,
  type InfiniteData,
  type MutationFunction,
  type QueryClientConfig,
  type QueryFunction,
  type QueryKey,
  type UseInfiniteQueryOptions,
  type UseInfiniteQueryResult,
  type UseMutationOptions,
  type UseQueryOptions,
} from '@tanstack/react-query'
import { use, useState, useSyncExternalStore } from 'react'
import type { PaginatedResponse } from './paginated'
import { ScreenInFront } from './ScreenInFront'

const minute = 60_000

/** What the app's cache starts from. */
export const reactQueryConfig = {
  defaultOptions: {
    queries: {
      retry: 3,
      retryDelay: (failures: number) => Math.min(1000 * 2 ** failures, minute / 2),
      staleTime: 30 * minute,
      gcTime: 5 * minute,
      refetchOnWindowFocus: true,
      refetchInterval: false,
      refetchOnMount: true,
    },
  },
} satisfies QueryClientConfig

type Members<Key> = Key extends readonly unknown[] ? Key : [Key]

/** A query whose fetcher gets the members of the key as its arguments. */
export function useQueryCompat<T, const Key>(
  key: Key,
  fetcher: (...members: Members<Key>) => Promise<T>,
  options?: Omit<UseQueryOptions<T>, 'queryKey' | 'queryFn'>,
) {
  const members = (Array.isArray(key) ? key : [key]) as Members<Key>
  return useQuery({ ...options, queryKey: members, queryFn: () => fetcher(...members) })
}

/** The function that runs the mutation, then the mutation's state. */
export function useMutationCompat<T, Variables = void>(
  mutationFn: MutationFunction<T, Variables>,
  options?: Omit<UseMutationOptions<T, Error, Variables>, 'mutationFn'>,
) {
  const { mutate, mutateAsync, ...state } = useMutation({ ...options, mutationFn })
  return [mutateAsync, state] as const
}

/** Gets no page number for the first page. */
export type PageFetcher<T, Key extends QueryKey = QueryKey> = QueryFunction<
  PaginatedResponse<T>,
  Key,
  number | undefined
>

type Pages<T> = InfiniteData<PaginatedResponse<T>, number | undefined>

export type PagedQueryOptions<T, Key extends QueryKey = QueryKey> = Partial<
  Omit<UseInfiniteQueryOptions<PaginatedResponse<T>, Error, Pages<T>, Key, number | undefined>, 'queryKey' | 'queryFn'>
>

const usePagedQuery = <T, Key extends QueryKey>(
  queryKey: Key,
  queryFn: PageFetcher<T, Key>,
  options?: PagedQueryOptions<T, Key>,
) =>
  useInfiniteQuery({
    initialPageParam: undefined,
    getNextPageParam: (last: PaginatedResponse<T>, pages: PaginatedResponse<T>[]) =>
      pages.length < last.total_pages ? pages.length + 1 : undefined,
    ...options,
    queryKey,
    queryFn,
  })

/** A cached or stored page may lack its records. */
const getPageRecords = <T>(page: Partial<PaginatedResponse<T>> | undefined) => page?.records ?? []

/** What is new on the platform since a page was read has moved the last ones of that page to the next: they count once. */
function getRecords<T>(data: Pages<T> | undefined): T[] {
  const pages = data?.pages.map(getPageRecords) ?? []
  return pages.flatMap((records, index) => {
    const before = pages[index - 1]
    return before ? records.filter((record) => !before.some((earlier) => isEqual(earlier, record))) : records
  })
}

/** There are at least as many records as have been read, also when the platform doesn't say how many. */
export const getTotals = (data: Pages<unknown> | undefined) => ({
  totalPages: Number(data?.pages[0]?.total_pages) || 0,
  totalRecords: Math.max(Number(data?.pages[0]?.total_records) || 0, getRecords(data).length),
})

/**
 * A query's result with more to it, for hooks that hand it on. A copy (`{ ...query }`) would read every field, and whoever
 * takes it would draw again whenever a read begins and ends.
 */
export function extendResult<Result extends object, More extends object>(result: Result, more: More) {
  const extended = { ...more }
  for (const key of Object.keys(result))
    if (!(key in more)) Object.defineProperty(extended, key, { enumerable: true, get: () => Reflect.get(result, key) })
  return extended as More & Omit<Result, keyof More>
}

/** A paged query with the records of all its pages in one list, `reducedData`. */
export function useReducedInfiniteQuery<T, Key extends QueryKey = QueryKey>(
  queryKey: Key,
  queryFn: PageFetcher<T, Key>,
  options?: PagedQueryOptions<T, Key>,
) {
  const query = usePagedQuery(queryKey, queryFn, options)
  return extendResult(query, { reducedData: getRecords(query.data) })
}

/** The action of a list that has been scrolled to its end. */
export function useEndReached(
  queryKey: QueryKey,
  {
    hasNextPage,
    isFetchingNextPage,
    fetchNextPage,
    refetch,
  }: Pick<UseInfiniteQueryResult, 'hasNextPage' | 'isFetchingNextPage' | 'fetchNextPage' | 'refetch'>,
) {
  const client = useQueryClient()
  const readNextPage = async () => {
    // The next page would cancel a refresh that runs, and the pages on show would stay old. One refresh may follow another.
    while (client.isFetching({ queryKey, exact: true })) await refetch({ cancelRefetch: false })
    await fetchNextPage({ cancelRefetch: false })
  }
  return () => {
    if (hasNextPage && !isFetchingNextPage) void readNextPage()
  }
}

/**
 * Pull to refresh: `refreshing` from the pull until the query has been read again. Without a network the read waits for one,
 * and the list shouldn't be held open as long. On a screen that is left it ends at once: an iPhone can't stop its wheel
 * there, which would stand still above the list for good.
 */
export function useQueryRefresh({ refetch }: { refetch: () => Promise<unknown> }) {
  const [pull, setPull] = useState<object>()
  const isOnline = useSyncExternalStore(onlineManager.subscribe, getOnline, getOnline)
  const isInFront = use(ScreenInFront)
  if (pull && !(isOnline && isInFront)) setPull(undefined)

  const onRefresh = async () => {
    const own = {}
    const end = () => setPull((latest) => (latest === own ? undefined : latest))
    setPull(own)
    await refetch().then(end, end)
  }
  return { refreshing: pull !== undefined, onRefresh }
}

const getOnline = () => onlineManager.isOnline()

/** A paged query as lists take it: spread it into one. `isLoading` is true until the first success. */
export function useFlatListQuery<T, Key extends QueryKey = QueryKey>(
  queryKey: Key,
  queryFn: PageFetcher<T, Key>,
  options?: PagedQueryOptions<T, Key>,
) {
  // Only what is read of the query draws the list again, so it isn't spread.
  const query = usePagedQuery(queryKey, queryFn, options)
  const { data: pages, refetch } = query
  const data = getRecords(pages)
  return {
    data,
    isLoading: pages === undefined,
    /** Of the last read, unless the next page is on its way. */
    error: query.isFetchingNextPage ? null : query.error,
    hasNextPage: query.hasNextPage,
    ...getTotals(pages),
    totalRecordsLoaded: data.length,
    onEndReached: useEndReached(queryKey, query),
    ...useQueryRefresh({ refetch }),
  }
}

export type FlatListQueryResult<T> = ReturnType<typeof useFlatListQuery<T>>

export type Section<T> = { title: string; data: T[] }

export function groupByTitle<T>(records: readonly T[], getTitle: (record: T) => unknown): Section<T>[] {
  // Kept in a record for its order: whole numbers first, by size, then the others as they came.
  const sections: Record<string, T[]> = Object.create(null)
  for (const record of records) (sections[String(getTitle(record))] ??= []).push(record)
  return Object.entries(sections).map(([title, data]) => ({ title, data }))
}

/** A paged query in sections, titled by a field of the records or by a function of them. */
export function useSectionListQuery<T extends object, Key extends QueryKey = QueryKey>({
  queryKey,
  queryFn,
  config,
  sectionTitleKey,
  getSectionTitleKey,
}: {
  queryKey: Key
  queryFn: PageFetcher<T, Key>
  config?: PagedQueryOptions<T, Key>
  sectionTitleKey?: keyof T
  getSectionTitleKey?: (record: T) => string
}) {
  const list = useFlatListQuery(queryKey, queryFn, config)
  const getTitle = sectionTitleKey ? (record: T) => record[sectionTitleKey] : getSectionTitleKey
  return { ...list, data: getTitle ? groupByTitle(list.data, getTitle) : [] }
}
