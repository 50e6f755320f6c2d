import { useQueryRefresh } from '@habitra/hooks'
import { useQuery, type QueryFunction, type QueryKey, type UseQueryOptions } from '@tanstack/react-query'
import { useDirectory, type DirectoryOptions } from './useDirectory'

interface Response<Item> {
  records?: readonly Item[]
}

interface DirectoryQueryOptions<Item> extends Omit<DirectoryOptions<Item>, 'data'> {
  data?: readonly Item[]
  queryKey: QueryKey
  fetch: QueryFunction<Response<Item>>
  options?: Omit<UseQueryOptions<Response<Item>>, 'queryKey' | 'queryFn'>
}

/** `useDirectory` over one read of the server. */
export function useDirectoryQuery<Item extends object>({
  queryKey,
  fetch,
  options,
  ...directory
}: DirectoryQueryOptions<Item>) {
  const { data, isSuccess, error, refetch } = useQuery({ ...options, queryKey, queryFn: fetch })
  const refresh = useQueryRefresh({ refetch })
  return useDirectory({ data: data?.records ?? [], isLoading: !isSuccess, error, ...refresh, ...directory })
}
