import type { DeviceRecord } from '@habitra/device-kit'
import { useModalState } from '@habitra/hooks'
import { useIsMutating, useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { useAreReadingsCurrent, useUnitDevicesQuery } from '../../hooks/devices'
import { getUnitsQueryKey, useCurrentUnitListType } from '../../hooks/units'
import { useToldMutation } from '../../hooks/useToldMutation'
import { useErrorBanner } from '../../utils/banners'
import { getUnitDevicesQueryKey } from '../../utils/devices'
import { describeOutcome, writeSurely } from '../../utils/sureWrites'
import { briefly, within } from '../../utils/timeLimit'
import { useUnitId } from '../../utils/units'
import {
  securitySystemApi,
  type SecurityEvent,
  type SecurityEvents,
  type SecuritySystemRecord,
  type SecuritySystemUpdate,
} from './api'
import { localeStrings } from './strings'

export const getSecuritySystemQueryKey = (unitId: number | undefined) => ['security-system', unitId] as const
export const getSecuritySystemEventsQueryKey = (unitId: number | undefined) =>
  ['security-system-events', unitId] as const

const POLL = 30_000
/** While an alarm is on: no push tells the app that somebody else has ended the alarm. */
const ALARM_POLL = 5000

/** Whether the resident has switched the system on for the current unit. */
export const useSecuritySystemEnabled = () => useCurrentUnitListType()?.security_system_enabled === true

/** Null for a unit without a security system. */
export function useSecuritySystem() {
  const unitId = useUnitId()
  const isEnabled = useSecuritySystemEnabled()
  return useQuery({
    queryKey: getSecuritySystemQueryKey(unitId),
    queryFn: () => securitySystemApi.getSecuritySystem(unitId),
    // When somebody else switches the system off, the unit may say so first: the record is read until both agree.
    enabled: ({ state }) => isEnabled || state.data?.enabled === true,
    refetchInterval: ({ state }) => (state.data?.status === 'triggered' ? ALARM_POLL : POLL),
  })
}

/** Arms, disarms, switches on or off. The caller reports a failure. */
export function useSecuritySystemMutation() {
  const client = useQueryClient()
  const unitId = useUnitId()
  const queryKey = getSecuritySystemQueryKey(unitId)
  return useMutation({
    mutationKey: queryKey,
    mutationFn: (update: SecuritySystemUpdate) =>
      confirmed({
        change: () => securitySystemApi.patchSecuritySystem(unitId, update),
        unitId,
        isDone: ({ status, enabled }) => isAsTold(status, update.status) && enabled === (update.enabled ?? enabled),
      }),
    // The switch moves at once. Whether the home is armed shows only when the platform says so.
    onMutate: (update) => {
      const previous = client.getQueryData<SecuritySystemRecord | null>(queryKey)
      if (update.enabled === undefined || !previous) return undefined
      client.setQueryData(queryKey, { ...previous, ...update })
      return previous
    },
    // The reply is the system's new record. Without it the old status would show until the next read.
    onSuccess: (system) => void client.setQueryData(queryKey, system),
    // Only the switch goes back: an alarm that has been read meanwhile stays.
    onError: (_error, _update, previous) =>
      client.setQueryData<SecuritySystemRecord | null>(
        queryKey,
        (held) => held && previous && { ...held, enabled: previous.enabled },
      ),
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
  const queryKey = getSecuritySystemQueryKey(unitId)
  return useToldMutation({
    subject: 'security-system',
    mutationKey: queryKey,
    mutationFn: () =>
      confirmed<unknown>({
        change: () => securitySystemApi.resolveSecuritySystem(unitId),
        unitId,
        isDone: ({ status }) => status !== 'triggered',
      }),
    // The mutation stays pending until the new status has been read, so that nobody resolves an alarm twice.
    onSuccess: () => briefly(client.invalidateQueries({ queryKey })),
    name: 'useResolveSecuritySystem',
    failed: localeStrings.error_arming_system,
  })
}

/** A home whose alarm is on is armed, too. */
const isAsTold = (status: SecuritySystemRecord['status'], told = status) =>
  status === told || (told === 'armed' && status === 'triggered')

interface Change<Reply> {
  change: () => Promise<Reply>
  unitId: number | undefined
  isDone: (system: SecuritySystemRecord) => boolean
}

/** When a reply gets lost, the record tells whether the home has done what it was told. */
const confirmed = <Reply>({ change, unitId, isDone }: Change<Reply>) =>
  writeSurely({
    write: change,
    read: async () => {
      const system = await securitySystemApi.getSecuritySystem(unitId)
      return system && isDone(system) ? system : undefined
    },
  })

/** Returns a function that arms or disarms, one command at a time, and says `failed` when that went wrong. */
export function useSecurityCommand() {
  const client = useQueryClient()
  const mutationKey = getSecuritySystemQueryKey(useUnitId())
  const { mutateAsync: update } = useSecuritySystemMutation()
  const { showError, withdrawError } = useErrorBanner('security-system')
  return async (command: SecuritySystemUpdate, failed: string) => {
    if (client.isMutating({ mutationKey }) > 0) return
    withdrawError()
    try {
      await update(command)
    } catch (error) {
      showError(describeOutcome(error, failed))
    }
  }
}

/**
 * For an action that needs a closed door, such as arming. `start` calls `act`, or opens the `warning` when the door is open.
 * When it takes too long to find out about the door, `start` shows the error `failed`.
 */
export function useWithClosedDoor(act: () => unknown, failed: string) {
  const client = useQueryClient()
  const mutationKey = getSecuritySystemQueryKey(useUnitId())
  const { mutateAsync: isDoorOpen } = useMutation({ mutationKey, mutationFn: useReadDoor() })
  const { showError, withdrawError } = useErrorBanner('security-system')
  const warning = useModalState()
  const start = async () => {
    if (client.isMutating({ mutationKey }) > 0) return
    withdrawError()
    const pressedAt = Date.now()
    const isOpen = await isDoorOpen()
    // A phone that was put away goes on here only when the app is opened again: the resident may be back inside by then, and
    // not want the home armed.
    if (Date.now() > pressedAt + 3 * PATIENCE) return showError(failed)
    return isOpen ? warning.onOpen() : act()
  }
  return { start, warning }
}

/** Whether the home has been told something and hasn't answered yet. */
export const useIsSecurityChanging = () => useIsMutating({ mutationKey: getSecuritySystemQueryKey(useUnitId()) }) > 0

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

/** Milliseconds that a press waits for a new reading of the door. */
const PATIENCE = 8000

/**
 * Returns a function that tells whether the door or window of the latest event is open. Readings that may be outdated are
 * renewed first. If that fails, the last reading counts, however old; a sensor that was never read counts as closed.
 */
function useReadDoor() {
  const client = useQueryClient()
  const unitId = useUnitId()
  const isCurrent = useAreReadingsCurrent()
  // Both are used here so that they are kept up to date: a press then seldom has to wait.
  const { refetch } = useUnitDevicesQuery({ notifyOnChangeProps: [] })
  const { refetch: readEvents } = useSecuritySystemEvents()

  return async () => {
    const eventsKey = getSecuritySystemEventsQueryKey(unitId)
    if (!isCurrent) await patiently(refetch({ cancelRefetch: false }))
    // The alarm already shows while the event that has set it off is still being read.
    if (client.isFetching({ queryKey: eventsKey })) await patiently(readEvents({ cancelRefetch: false }))
    const latest = client.getQueryData<SecurityEvents>(eventsKey)?.security_system_events?.[0]
    const devices = client.getQueryData<DeviceRecord[]>(getUnitDevicesQueryKey(unitId))
    const sensor = devices?.find(({ id }) => id === Number(latest?.device_id))
    return sensor?.attributes?.find(({ name }) => name === 'contact_broken')?.last_read_state === 'true'
  }
}

const patiently = (reading: Promise<unknown>) => within(PATIENCE, reading).catch(() => undefined)
