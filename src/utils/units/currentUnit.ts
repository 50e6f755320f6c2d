import { hashKey, notifyManager, queryOptions, useQuery } from '@tanstack/react-query'
import { createContext, useContext, useSyncExternalStore } from 'react'
import { crashReporting } from '../../bridges/crashReporting'
import { isRefused } from '../http'
import { createMemoryCell } from '../memoryCell'
import { client } from '../queryClient'
import { asyncStorageKeys, keyValueStore, storeQueryKeys } from '../storage'
import { forgetPassUrl } from '../wallet'
import { getUnits } from './api'
import { isLeavingAsked, mayLeaveUnit } from './leaving'
import type { UnitInfo, UnitListEntry } from './types'

export const unitInfoQueryKey = storeQueryKeys.detail('unit')

/** The current unit in memory. The sign-out empties it after the stored copy. */
export const unitCell = createMemoryCell<UnitInfo>()

/** The unit of a screen that keeps its unit when the app switches to another. */
export const KeptUnitContext = createContext<UnitInfo | undefined>(undefined)

/** Which unit the app works on. Read once: afterwards it changes only when another unit is chosen. */
export function useUnitInfo() {
  const kept = useContext(KeptUnitContext)
  return useQuery({ ...unitInfoQuery, select: (current) => kept ?? current })
}

/** The current unit's id, undefined until it is known and while there is none. */
export function useUnitId() {
  const kept = useContext(KeptUnitContext)
  const current = useSyncExternalStore(follow, getCurrent)
  return current && (kept ?? current).unitId
}

/** Whether the app has switched to another unit while the screen has kept its own. */
export const useIsUnitLeft = () => useSyncExternalStore(follow, getCurrent)?.unitId !== useUnitId()

/*
 * While the app starts, its views ask for the unit hundreds of times. With a query for each, a phone would spend a tenth of
 * the start on that: all of them follow the cache together.
 */
const views = new Set<() => void>()
const tellViews = notifyManager.batchCalls(() => views.forEach((look) => look()))
const cache = client.getQueryCache()
const unitHash = hashKey(unitInfoQueryKey)
const getCurrent = () => cache.get<UnitInfo>(unitHash)?.state.data

cache.subscribe(({ type, query }) => {
  if (query.queryHash === unitHash && (type === 'added' || type === 'removed' || type === 'updated')) tellViews()
})

function follow(look: () => void) {
  views.add(look)
  if (!getCurrent()) void client.prefetchQuery(unitInfoQuery)
  return () => void views.delete(look)
}

/** `useIsUnitLeft` for event handlers, such as after a reply that the screen has waited for. */
export const isUnitLeft = (unitId: number | undefined) => client.getQueryData(unitInfoQuery.queryKey)?.unitId !== unitId

export const unitInfoQuery = queryOptions({
  queryKey: unitInfoQueryKey,
  queryFn: getUnitInfo,
  staleTime: Infinity,
  networkMode: 'always',
})

export async function getUnitInfo(): Promise<UnitInfo> {
  const remembered = unitCell.readThrough()
  if (remembered) {
    console.log('Returning in-memory unit info')
    return remembered
  }
  const unitId = await getStoredUnitId()
  const hubId = await readId(asyncStorageKeys.hubId)
  if (unitId) {
    console.log('Returning stored unit info')
    return unitCell.readThrough() ?? unitCell.writeThrough({ unitId, hubId })
  }
  const unit = await getOnlyUnit()
  // A link or the resident may have chosen a unit meanwhile: that choice holds.
  const chosen = unitCell.readThrough()
  if (chosen || !unit) return chosen ?? { unitId: undefined, hubId: undefined }
  const info = toUnitInfo(unit)
  await setUnitInformation(info.unitId, info.hubId)
  return info
}

export const toUnitInfo = ({ id, hub_id }: UnitListEntry) => ({ unitId: id, hubId: hub_id ?? undefined })

export const getStoredUnitId = () => readId(asyncStorageKeys.unitId)

async function readId(key: string) {
  const id = Number(await keyValueStore.getItem(key))
  return Number.isInteger(id) && id > 0 ? id : undefined
}

/** The unit of a resident who has just one; with several the resident chooses. */
async function getOnlyUnit() {
  try {
    const data = await getUnits()
    return data.total_records === 1 ? data.records[0] : undefined
  } catch (error) {
    // A clear no means that there is no unit.
    if (isRefused(error)) return undefined
    throw error
  }
}

/** Changes the memory first, so that a read during the write finds the new unit. */
export async function setUnitInformation(unitId: number, hubId?: number): Promise<true> {
  const previous = unitCell.readThrough()
  const info = unitCell.writeThrough({ unitId, hubId })
  try {
    await keyValueStore.multiSet([
      [asyncStorageKeys.unitId, String(unitId)],
      [asyncStorageKeys.hubId, String(hubId ?? '')],
    ])
  } catch (error) {
    // The screens still show the earlier unit: a later read must not give them the new unit.
    if (unitCell.readThrough() === info) {
      unitCell.bust()
      if (previous) unitCell.writeThrough(previous)
    }
    throw error
  }
  if (previous && previous.unitId !== unitId) await forgetPassUrl().catch(crashReporting.captureException)
  client.setQueryData(unitInfoQueryKey, info)
  return true
}

/** Resolves with false when the app stays in its unit because the resident wants to finish something there. */
export async function setCurrentUnit(info?: UnitInfo) {
  if (info?.unitId) {
    const isLeaving = unitCell.readThrough()?.unitId !== info.unitId
    // Awaited only when a screen has a question to ask: otherwise the new unit is current at once.
    if (isLeaving && isLeavingAsked() && !(await mayLeaveUnit())) return false
    return setUnitInformation(info.unitId, info.hubId)
  }
  crashReporting.captureMessage('setCurrentUnit called with undefined unitId')
  return false
}
