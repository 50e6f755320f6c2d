import axios, { type AxiosRequestConfig } from 'axios'
import { useEffect, useReducer, useRef, type DependencyList } from 'react'
import { useDeepCompareEffect } from './effects'
import {
  fetchRecordReducer,
  fetchRecordsReducer,
  initialFetchRecordsState,
  initialFetchRecordState,
} from './fetchReducers'
import type { PaginatedResponse } from './paginated'

type Fields = Record<string, unknown>

type FetchOptions<Reply, Id> = {
  /** Reads the data; without it `request` is sent. */
  method?: (call: { id?: Id; params: Fields; opts: Fields }) => Promise<Reply>
  id?: Id
  params?: Fields
  opts?: Fields
  request?: AxiosRequestConfig
  onError?: (error: unknown) => void
  /** Whether the view may load by itself, as far as `method` or `request` is there. */
  forceDispatchEffect?: () => boolean
  /** Values whose change starts anew. */
  trigger?: DependencyList
}

const client = axios.create()

async function read<Reply, Id>(
  { method, id, params, opts = {}, request }: FetchOptions<Reply, Id>,
  page?: { page: number },
): Promise<Reply> {
  if (method) return method({ id, opts, params: { ...params, ...page } })
  const { data } = await client.request<Reply>(
    page ? { ...request, params: { ...request?.params, ...page } } : (request ?? {}),
  )
  return data
}

/** Hands on the outcome of the newest request only, and none once the view has gone. */
function useNewestOnly() {
  const newest = useRef<Promise<unknown>>(undefined)
  useEffect(
    () => () => {
      newest.current = undefined
    },
    [],
  )
  return <Reply>(reply: Promise<Reply>, onReply: (reply: Reply) => void, onError: (error: unknown) => void) => {
    newest.current = reply
    const ifNewest =
      <Outcome>(handle: (outcome: Outcome) => void) =>
      (outcome: Outcome) => {
        if (newest.current === reply) handle(outcome)
      }
    reply.then(ifNewest(onReply), ifNewest(onError))
  }
}

/** One record that a view reads by itself. */
export function useFetchRecord<T extends object, Id = unknown>(options: FetchOptions<T, Id>) {
  const { method, request, onError, forceDispatchEffect, trigger = [] } = options
  const [state, dispatch] = useReducer(fetchRecordReducer<Partial<T>>, initialFetchRecordState)
  const followNewest = useNewestOnly()

  const load = (start: 'LOAD' | 'REFRESH', end: 'LOADED' | 'REFRESHED') => {
    dispatch({ type: start })
    followNewest(
      read(options),
      (record) => dispatch({ type: end, payload: record }),
      (error) => {
        dispatch({ type: 'COMPLETED' })
        onError?.(error)
      },
    )
  }

  useDeepCompareEffect(() => {
    if ((method || request) && forceDispatchEffect?.() !== false) load('LOAD', 'LOADED')
  }, trigger)

  const refresh = () => {
    if (!state.isRefreshing && !state.isLoading) load('REFRESH', 'REFRESHED')
  }
  return { ...state, refresh }
}

const keepRecords = <T>(records: T[]) => records

/** A paged list that a view reads by itself, page after page. */
export function useFetchRecords<T, Id = unknown>({
  transform = keepRecords,
  ...options
}: FetchOptions<PaginatedResponse<T>, Id> & { transform?: (records: T[]) => T[] }) {
  const { method, request, onError, forceDispatchEffect, trigger = [] } = options
  const [state, dispatch] = useReducer(fetchRecordsReducer<T>, initialFetchRecordsState)
  const { isLoading, isRefreshing, hasLoaded, curPage = 0, records, totalPages } = state
  const followNewest = useNewestOnly()

  const load = (start: 'LOAD' | 'REFRESH' | 'NEXT', end: 'LOADED' | 'REFRESHED' | 'NEXT_LOADED', page: number) => {
    if (!method && !request) return
    dispatch({ type: start })
    followNewest(
      read(options, { page }),
      ({ records, total_pages: totalPages, total_records: totalRecords }) =>
        dispatch({ type: end, payload: { records: transform(records), totalPages, totalRecords } }),
      (error) => {
        dispatch({ type: 'COMPLETED' })
        onError?.(error)
      },
    )
  }

  const refetch = () => load('LOAD', 'LOADED', 1)
  useDeepCompareEffect(() => {
    if (forceDispatchEffect?.() !== false) refetch()
  }, trigger)

  const refresh = () => {
    if (!isRefreshing) load('REFRESH', 'REFRESHED', 1)
  }
  const onEndReached = () => {
    if (hasLoaded && !isRefreshing && !isLoading && curPage < totalPages) load('NEXT', 'NEXT_LOADED', curPage + 1)
  }

  return {
    ...state,
    refresh,
    refetch,
    onEndReached,
    /** How far from the end, in visible lengths, the list asks for more. */
    onEndReachedThreshold: records.length > 50 ? 0.25 : 0.1,
    /** The first page is on its way: nothing else is there to show. */
    showLoader: isLoading && !hasLoaded,
  }
}
