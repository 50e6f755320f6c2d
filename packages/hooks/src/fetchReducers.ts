import { otherwise } from '@habitra/utils'

export type FetchRecordState<T> = {
  record: T
  isLoading: boolean
  isRefreshing: boolean
  /** Whether a request has ended, with a record or without. */
  hasLoaded: boolean
}

type FetchRecordAction<T> = { type: 'LOAD' | 'REFRESH' | 'COMPLETED' } | { type: 'LOADED' | 'REFRESHED'; payload: T }

export const initialFetchRecordState = { record: {}, isLoading: true, isRefreshing: false, hasLoaded: false }

export function fetchRecordReducer<T>(state: FetchRecordState<T>, action: FetchRecordAction<T>): FetchRecordState<T> {
  switch (action.type) {
    case 'LOAD':
      return { ...state, isLoading: true }
    case 'REFRESH':
      return { ...state, isLoading: true, isRefreshing: true }
    case 'LOADED':
    case 'REFRESHED':
      return { record: action.payload, isLoading: false, isRefreshing: false, hasLoaded: true }
    case 'COMPLETED':
      return { ...state, isLoading: false, isRefreshing: false, hasLoaded: true }
    default:
      throw new Error(otherwise(action, 'no action type matches'))
  }
}

type FetchRecordsPage<T> = { records: T[]; totalPages: number; totalRecords: number }

export type FetchRecordsState<T> = FetchRecordsPage<T> & {
  /** A first load or a next page is under way. */
  isLoading: boolean
  isRefreshing: boolean
  /** False from the start of a first load or refresh until it has ended. */
  hasLoaded: boolean
  /** How many pages `records` holds, absent before the first. */
  curPage?: number
}

type FetchRecordsAction<T> =
  | { type: 'LOAD' | 'REFRESH' | 'NEXT' | 'COMPLETED' }
  | { type: 'LOADED' | 'REFRESHED' | 'NEXT_LOADED'; payload: FetchRecordsPage<T> }

export const initialFetchRecordsState = {
  records: [],
  totalPages: 0,
  totalRecords: 0,
  isLoading: true,
  isRefreshing: false,
  hasLoaded: false,
}

export function fetchRecordsReducer<T>(
  state: FetchRecordsState<T>,
  action: FetchRecordsAction<T>,
): FetchRecordsState<T> {
  const ended = { isLoading: false, isRefreshing: false, hasLoaded: true }
  switch (action.type) {
    case 'LOAD':
      return { ...state, isLoading: true, hasLoaded: false }
    case 'REFRESH':
      return { ...state, isRefreshing: true, hasLoaded: false }
    case 'NEXT':
      return { ...state, isLoading: true }
    case 'LOADED':
    case 'REFRESHED':
      return { ...state, ...ended, ...action.payload, curPage: 1 }
    case 'NEXT_LOADED': {
      const records = [...state.records, ...action.payload.records]
      return { ...state, ...ended, ...action.payload, records, curPage: (state.curPage ?? 0) + 1 }
    }
    case 'COMPLETED':
      return { ...state, ...ended }
    default:
      throw new Error(otherwise(action, 'no action type matches'))
  }
}
