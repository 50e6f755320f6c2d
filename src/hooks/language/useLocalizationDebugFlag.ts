import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { asyncStorageKeys, keyValueStore, storeQueryKeys } from '../../utils/storage'

const queryKey = storeQueryKeys.detail('debugSpanish')

/** The developers' switch by which the app speaks Spanish; null when it was never set. */
export const useGetLocalizationDebugFlag = () =>
  useQuery({ queryKey, queryFn: readFlag, staleTime: Infinity, refetchOnMount: 'always', networkMode: 'always' })

async function readFlag() {
  try {
    const text = await keyValueStore.getItem(asyncStorageKeys.debugSpanish)
    return text === null ? null : JSON.parse(text) === true
  } catch (error) {
    console.warn(`Error retrieving from localization storage: ${error}`)
    return null
  }
}

export function useSetLocalizationDebugFlag() {
  const client = useQueryClient()
  return useMutation({
    mutationFn: (flag: boolean) => keyValueStore.setItem(asyncStorageKeys.debugSpanish, JSON.stringify(flag)),
    onSettled: () => client.invalidateQueries({ queryKey }),
  })
}
