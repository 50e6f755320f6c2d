import { useEffect, useState } from 'react'
import { crashReporting } from '../bridges/crashReporting'
import {
  clearReceivedNotification,
  getReceivedNotification,
  getUnitToSwitchTo,
  useReceivedNotification,
  type NotificationPayload,
} from '../hooks/notifications'
import { readUnitsAgain, useUnitsQuery } from '../hooks/units'
import { client } from '../utils/queryClient'
import { asyncStorageKeys, keyValueStore } from '../utils/storage'
import {
  setCurrentUnit,
  toUnitInfo,
  unitCell,
  unitInfoQueryKey,
  useUnitInfo,
  type UnitInfo,
  type UnitListEntry,
} from '../utils/units'

/** Whether the current unit is known, or the resident has to choose one. */
export function useIsUnitSelected() {
  const { data: units, isLoading, totalPages, totalRecords } = useUnitsQuery()
  const { data: current } = useUnitInfo()
  const notification = useReceivedNotification()
  const [settled, setSettled] = useState(
    // Usually settled from the start, which spares the resident a flash of the loading screen.
    notification === null && totalPages <= 1 && units.some(({ id }) => id === current?.unitId),
  )

  useEffect(() => {
    if (isLoading || !current || notification === undefined) return
    void settleUnit({ units, isComplete: units.length >= totalRecords, notification }).then(() => setSettled(true))
  }, [isLoading, current, units, totalRecords, notification])

  const unitSelectionLoading = isLoading || !current || notification === undefined || !settled
  return { unitSelectionLoading, needsUnitSelection: !unitSelectionLoading && !current.unitId }
}

interface Choice {
  units: UnitListEntry[]
  /** Whether these are all units of the resident: there may be more pages, or one that can't be read. */
  isComplete: boolean
  notification: NotificationPayload | null
}

/** Each notification switches the unit only once: the resident may switch back while it is still pending. */
const switches = new WeakMap<NotificationPayload, Promise<void>>()

const getCurrent = () => client.getQueryData<UnitInfo>(unitInfoQueryKey) ?? {}

async function settleUnit({ units, isComplete, notification }: Choice) {
  if (notification && !hasUnitOf(notification, units)) {
    // The new list settles the rest, or the next notification does.
    if ((await isForNewUnit(notification)) || (await getReceivedNotification()) !== notification) return
  }
  const target = getUnitToSwitchTo(getCurrent().unitId, units, notification)
  if (notification && target) {
    if (!switches.has(notification)) switches.set(notification, switchUnit(target))
    await switches.get(notification)
  }
  const { unitId } = getCurrent()
  if (!isComplete || units.some(({ id }) => id === unitId)) return
  const [unit, ...others] = units
  if (unit && !others.length) await switchUnit(toUnitInfo(unit))
  else if (unitId) await forgetUnit()
}

const hasUnitOf = (notification: NotificationPayload, units: readonly UnitListEntry[]) =>
  units.some(({ id }) => String(id) === String(notification.unit_id))

const searches = new WeakMap<NotificationPayload, Promise<boolean>>()

/** Whether the resident has got the notification's unit since the units were read. That is looked up once. */
function isForNewUnit(notification: NotificationPayload) {
  const search = async () => hasUnitOf(notification, await readUnitsAgain())
  const found = searches.get(notification) ?? search()
  searches.set(notification, found)
  return found
}

async function switchUnit(next: UnitInfo) {
  const current = getCurrent()
  if (next.unitId === current.unitId) return
  try {
    if (!(await setCurrentUnit(next))) clearReceivedNotification('the resident stays in the unit')
  } catch (error) {
    crashReporting.captureException(error)
    unitCell.writeThrough(current)
    clearReceivedNotification('unit not stored')
  }
}

/** The stored unit is no longer the resident's. */
async function forgetUnit() {
  unitCell.bust()
  client.setQueryData<UnitInfo>(unitInfoQueryKey, {})
  await keyValueStore
    .multiRemove([asyncStorageKeys.unitId, asyncStorageKeys.hubId])
    .catch(crashReporting.captureException)
}
