import type { DeviceRecord } from '@habitra/device-kit'
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { useAreReadingsCurrent, useUnitDevicesQuery } from '../../hooks/devices'
import { getUnitsQueryKey, useCurrentUnitListType } from '../../hooks/units'
import { useErrorBanner } from '../../utils/banners'
import { useUnitId } from '../../utils/units'
import { securitySystemApi, type SecurityEvent, type SecuritySystemRecord, type SecuritySystemUpdate } from './api'
import { localeStrings } from './strings'

export const getSecuritySystemQueryKey = (unitId: number | undefined) => ['security-system', unitId] as const
export const getSecuritySystemEventsQueryKey = (unitId: number | undefined) =>
  ['security-system-events', unitId] as const

const POLL = 30_000

/** Whether the resident has switched the system on for the current unit. */
export const useSecuritySystemEnabled = () => useCurrentUnitListType()?.security_system_enabled === true

/** Null for a unit without a security system. */
export function useSecuritySystem() {
  const unitId = useUnitId()
  return useQuery({
    queryKey: getSecuritySystemQueryKey(unitId),
    queryFn: () => securitySystemApi.getSecuritySystem(unitId),
    enabled: useSecuritySystemEnabled(),
    refetchInterval: POLL,
  })
}

/** Arms, disarms, switches on or off. The caller reports a failure. */
export function useSecuritySystemMutation() {
  const client = useQueryClient()
  const unitId = useUnitId()
  const queryKey = getSecuritySystemQueryKey(unitId)
  return useMutation({
    mutationFn: (update: SecuritySystemUpdate) => securitySystemApi.patchSecuritySystem(unitId, update),
    // The switch moves at once. Whether the home is armed shows only when the platform says so.
    onMutate: (update) => {
      const previous = client.getQueryData<SecuritySystemRecord | null>(queryKey)
      if (update.enabled === undefined || !previous) return undefined
      client.setQueryData(queryKey, { ...previous, ...update })
      return previous
    },
    onError: (_error, _update, previous) => {
      if (previous) client.setQueryData(queryKey, previous)
    },
    onSettled: () => {
      void client.invalidateQueries({ queryKey })
      void client.invalidateQueries({ queryKey: getUnitsQueryKey() })
    },
  })
}

/** Ends an alarm. A failure shows a banner. */
export function useResolveSecuritySystem() {
  const client = useQueryClient()
  const unitId = useUnitId()
  const showError = useErrorBanner()
  return useMutation({
    mutationFn: () => securitySystemApi.resolveSecuritySystem(unitId),
    onSuccess: () => void client.invalidateQueries({ queryKey: getSecuritySystemQueryKey(unitId) }),
    onError: (error) => {
      console.warn('useResolveSecuritySystem', error)
      showError(localeStrings.error_arming_system)
    },
  })
}

export function useSecuritySystemEvents() {
  const unitId = useUnitId()
  const { data: system } = useSecuritySystem()
  return useQuery({
    queryKey: getSecuritySystemEventsQueryKey(unitId),
    queryFn: () => securitySystemApi.getSecuritySystemEvents(unitId),
    enabled: Boolean(unitId && system),
    refetchInterval: POLL,
  })
}

/** The latest event, which an alarm is about. */
export const useFirstSecurityEvent = (): SecurityEvent | undefined =>
  useSecuritySystemEvents().data?.security_system_events?.[0]

/** Whether the sensor of the latest event is on a door or window that is still open, undefined while nobody knows. */
export function useContactSensorIsOpen() {
  const event = useFirstSecurityEvent()
  const { data: isOpen } = useUnitDevicesQuery({
    select: (devices) => devices.some((device) => device.id === event?.device_id && isOpenContact(device)),
  })
  return useAreReadingsCurrent() ? isOpen : undefined
}

const isOpenContact = ({ attributes }: DeviceRecord) =>
  attributes?.find(({ name }) => name === 'contact_broken')?.last_read_state === 'true'
