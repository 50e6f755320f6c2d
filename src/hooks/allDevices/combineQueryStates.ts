import type { UseQueryResult } from '@tanstack/react-query'

type QueryState = Omit<UseQueryResult, 'data' | 'promise' | 'refetch'>

/** How several reads stand together: loading while one loads, successful once all are. */
export function combineQueryStates(...states: QueryState[]) {
  const some = (flag: keyof QueryState) => states.some((state) => state[flag] === true)
  return {
    isIdle: states.some(({ fetchStatus }) => fetchStatus === 'idle'),
    isLoading: some('isLoading'),
    isInitialLoading: some('isInitialLoading'),
    isSuccess: states.every(({ isSuccess }) => isSuccess),
    isError: some('isError'),
    isLoadingError: some('isLoadingError'),
    isRefetchError: some('isRefetchError'),
    isStale: some('isStale'),
    isFetched: states.every(({ isFetched }) => isFetched),
    isFetching: some('isFetching'),
    isRefetching: some('isRefetching'),
    error: states.flatMap(({ error }) => error ?? []).at(-1) ?? null,
  }
}
