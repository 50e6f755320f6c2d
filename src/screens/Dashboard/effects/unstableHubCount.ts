import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { asyncStorageKeys, keyValueStore, storeQueryKeys } from '../../../utils/storage'

const queryKey = storeQueryKeys.detail('unstableHubBanner')

/** How often the resident has dismissed the word about a hub that only has a mobile connection. */
export async function fetchUnstableHubCount() {
  const text = await keyValueStore.getItem(asyncStorageKeys.unstableHubBanner).catch((error: unknown) => {
    throw new Error(`Failed to fetch unstable hub state: ${error}`)
  })
  return Number(text) || 0
}

export async function setUnstableHubCount(count?: number) {
  if (count) await keyValueStore.setItem(asyncStorageKeys.unstableHubBanner, String(count))
  else await keyValueStore.removeItem(asyncStorageKeys.unstableHubBanner)
}

export const useUnstableHubCount = () => useQuery({ queryKey, queryFn: fetchUnstableHubCount, networkMode: 'always' })

export function useUnstableHubMutation() {
  const client = useQueryClient()
  return useMutation({
    mutationFn: setUnstableHubCount,
    networkMode: 'always',
    onSuccess: () => client.invalidateQueries({ queryKey }),
  })
}
