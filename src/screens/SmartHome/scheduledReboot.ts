import { useEffect } from 'react'
import { asyncStorageKeys, concurrentAsyncStorage, useChangeStored, useStored, type Stored } from '../../utils/storage'
import { useUnitId } from '../../utils/units'
import type { ScheduledReboot } from './scheduledRebootSchema'

const storedReboot: Stored<ScheduledReboot | null> = {
  name: 'hubRebootScheduled',
  store: concurrentAsyncStorage<ScheduledReboot | null>({
    key: asyncStorageKeys.hubRebootScheduled,
    schema: async () => (await import('./scheduledRebootSchema')).scheduledRebootSchema,
    default: null,
  }),
}

/** When the platform will reboot the current unit's hub, as it was announced (ISO 8601). Of another unit's it forgets. */
export function useHubRebootScheduled() {
  const unitId = useUnitId()
  const { data } = useStored(storedReboot)
  const { mutate: change } = useChangeStored(storedReboot)
  const isForeign = Boolean(data && unitId && data.unitId !== unitId)
  useEffect(() => {
    if (isForeign) change((stored) => (stored?.unitId === unitId ? stored : null))
  }, [isForeign, unitId, change])
  return data && !isForeign ? data.date : undefined
}

/** Keeps the date for the current unit until another takes its place. */
export function useSetHubRebootScheduled() {
  const unitId = useUnitId()
  const { mutateAsync } = useChangeStored(storedReboot)
  return (date: string) => mutateAsync((stored) => (unitId ? { unitId, date } : stored))
}

/** The answer to "Reboot now" may come when the app has gone on to a unit whose hub has a reboot of its own ahead. */
export function useClearHubRebootScheduled() {
  const unitId = useUnitId()
  const { mutate } = useChangeStored(storedReboot)
  return () => mutate((stored) => (stored?.unitId === unitId ? null : stored))
}
