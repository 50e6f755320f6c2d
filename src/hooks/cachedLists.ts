import type { PaginatedResponse } from '@habitra/hooks'
import { isEqual } from '@habitra/utils'
import {
  useQueryClient,
  type InfiniteData,
  type InvalidateOptions,
  type InvalidateQueryFilters,
  type QueryClient,
  type QueryFilters,
  type QueryKey,
} from '@tanstack/react-query'

/** Returns the item itself to keep it, another one to replace it, or undefined to drop it. */
type Updater<Item> = (item: Item, index: number) => Item | undefined

/** Returns the same list when nothing changes, so that nobody draws it again. */
export function arrayUpdate<Item>(items: Item[], update: Updater<Item>): Item[] {
  const updated = items.map(update)
  if (updated.every((item, index) => item === items[index])) return items
  return updated.filter((item) => item !== undefined)
}

export function updatePage<Item>(page: PaginatedResponse<Item>, update: Updater<Item>): PaginatedResponse<Item> {
  const records = arrayUpdate(page.records, update)
  if (records === page.records) return page
  const dropped = page.records.length - records.length
  return { records, total_pages: page.total_pages, total_records: page.total_records - dropped }
}

type Pages<Item> = InfiniteData<PaginatedResponse<Item>, unknown>

/** `update` gets each record with its place in the whole list. */
export function updateInfinitePaginatedResponse<Item>(list: Pages<Item>, update: Updater<Item>): Pages<Item> {
  let start = 0
  const pages = list.pages.map((page) => {
    const offset = start
    start += page.records.length
    return updatePage(page, (item, index) => update(item, offset + index))
  })
  if (pages.every((page, index) => page === list.pages[index])) return list

  // The total is read from the first page.
  const dropped = list.pages.reduce(
    (sum, page, index) => sum + page.records.length - (pages[index]?.records.length ?? 0),
    0,
  )
  const total_records = (list.pages.at(-1)?.total_records ?? 0) - dropped
  return { ...list, pages: pages.map((page, index) => (index === 0 ? { ...page, total_records } : page)) }
}

interface PatchSettings {
  /** Reads the lists again afterwards. */
  invalidate?: boolean
  refetchOpts?: InvalidateQueryFilters
  invalidateOpts?: InvalidateOptions
}

/**
 * Returns a function that rewrites cached paged lists in place: the one of a key, or all that match a filter. `update`
 * gets the argument of that function as its context.
 */
export function useUpdateInfinitePaginatedResponseCallback<Item, Context>(
  target: QueryKey | QueryFilters,
  update: (item: Item, index: number, context: Context, queryKey: QueryKey) => Item | undefined,
  { invalidate = false, refetchOpts, invalidateOpts }: PatchSettings = {},
) {
  const client = useQueryClient()
  const filters = isQueryKey(target) ? { queryKey: target, exact: true } : target
  return (context: Context) => {
    for (const [queryKey, list] of client.getQueriesData<Pages<Item>>(filters)) {
      if (!list) continue
      const updated = updateInfinitePaginatedResponse(list, (item, index) => update(item, index, context, queryKey))
      if (updated !== list) client.setQueryData(queryKey, updated)
    }
    if (invalidate) void client.invalidateQueries({ ...filters, ...refetchOpts }, invalidateOpts)
  }
}

/**
 * Lists follow what has been learnt of one of their records by itself. It may belong elsewhere now, so they are read again
 * when they come to the front.
 */
export function updateLists<Item extends object>(
  client: QueryClient,
  queryKey: QueryKey,
  isListed: (item: Item) => boolean,
  learnt: Partial<Item>,
) {
  const update = (item: Item) => {
    const updated = { ...item, ...learnt }
    return isListed(item) && !isEqual(updated, item) ? updated : item
  }
  for (const [listKey, list] of client.getQueriesData<Pages<Item>>({ queryKey })) {
    const updated = list && updateInfinitePaginatedResponse(list, update)
    if (updated === list) continue
    client.setQueryData(listKey, updated)
    void client.invalidateQueries({ queryKey: listKey, exact: true, refetchType: 'none' })
  }
}

/** When the list was asked for that a record has come with: such a record has no age, so that it is read again. */
const listedAt = new WeakMap<object, number>()

/** Reads a page of a list. Opened from it, a record shows at once: `toEntry` says where the cache keeps it, and as what. */
export async function readListPage<Item>(
  client: QueryClient,
  read: () => Promise<PaginatedResponse<Item>>,
  toEntry: (item: Item) => readonly [QueryKey, object],
) {
  const askedAt = Date.now()
  const page = await read()
  for (const item of page.records) openFromList(client, ...toEntry(item), askedAt)
  return page
}

/**
 * The record is read again all the same. One that has changed since the list was asked for (`askedAt`), or has come with a
 * later one, is newer.
 */
function openFromList(client: QueryClient, queryKey: QueryKey, record: object, askedAt: number) {
  const { data, dataUpdatedAt = 0 } = client.getQueryState<object>(queryKey) ?? {}
  if ((dataUpdatedAt || (data && listedAt.get(data)) || 0) >= askedAt) return
  const shown = client.setQueryData(queryKey, record, { updatedAt: 0 })
  if (shown) listedAt.set(shown, askedAt)
}

const isQueryKey = (target: QueryKey | QueryFilters): target is QueryKey => Array.isArray(target)
