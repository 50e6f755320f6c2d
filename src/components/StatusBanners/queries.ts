import { useQuery } from '@tanstack/react-query'
import { useState } from 'react'
import { useUnitHasCommunityBroadcast, useUnitHasServiceRequests } from '../../hooks/persona'
import { getServerStatus } from '../../utils/http'
import { storedIds, useSetStoredIds, useStoredIds } from '../../utils/storage'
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

/** Of items of either kind. */
const dismissedIds = storedIds('serverStatusBanner', 'string')
export const useGetDismissedBannerIds = () => useStoredIds(dismissedIds)
export const useSetDismissedBanner = () => useSetStoredIds(dismissedIds)
