import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { useState } from 'react'
import { useUnitHasCommunityBroadcast, useUnitHasServiceRequests } from '../../hooks/persona'
import { getServerStatus } from '../../utils/http'
import { asyncStorageKeys, concurrentAsyncStorage, storeQueryKeys } from '../../utils/storage'
import { findIncident, findMaintenance, toSummary } from './summary'

export const serverStatusKey = ['server-status']

/** What the status page tells; asked again every half minute as long as a banner shows or may show. */
export const useGetServerStatus = () =>
  useQuery({
    queryKey: serverStatusKey,
    queryFn: async () => toSummary(await getServerStatus()),
    refetchInterval: 30_000,
    retry: true,
  })

function useHasWorkManagement() {
  const hasBroadcast = useUnitHasCommunityBroadcast()
  const hasRequests = useUnitHasServiceRequests()
  return hasBroadcast || hasRequests
}

export function useGetIncident() {
  const { data: summary } = useGetServerStatus()
  const hasWorkManagement = useHasWorkManagement()
  return summary && findIncident(summary, hasWorkManagement)
}

export function useGetServerMaintenance() {
  const { data: summary } = useGetServerStatus()
  const hasWorkManagement = useHasWorkManagement()
  const [openedAt] = useState(Date.now)
  return summary && findMaintenance(summary, hasWorkManagement, openedAt)
}

/** Items of either kind, by id, whose banner the resident has dismissed. */
const dismissedIds = concurrentAsyncStorage<string[]>({
  key: asyncStorageKeys.serverStatusBanner,
  schema: async () => {
    const { array, string } = await import('yup')
    return array().of(string().required()).required()
  },
  default: [],
})
const dismissedIdsKey = storeQueryKeys.detail('serverStatusBanner')

export const useGetDismissedBannerIds = () =>
  useQuery({
    queryKey: dismissedIdsKey,
    queryFn: dismissedIds.get,
    staleTime: Infinity,
    refetchOnMount: 'always',
    networkMode: 'always',
  })

/** Takes the new list, or what makes it of the stored one. */
export function useSetDismissedBanner() {
  const client = useQueryClient()
  return useMutation({
    mutationFn: (list: string[] | ((stored: string[]) => string[])) =>
      dismissedIds.update((stored) => (typeof list === 'function' ? list(stored) : list)),
    onError: (error) => console.warn(`Error writing to serverStatusBanner storage: ${error}`),
    onSettled: () => client.invalidateQueries({ queryKey: dismissedIdsKey }),
  })
}
