import { mergeEntries, mergeRecord, type Edit } from '../edits'
import { isRefused } from '../http'
import { getResidentId } from '../profile'
import { client } from '../queryClient'
import { AsyncQueue } from '../secureStore'
import { localCopyOf, localUserPreferences, withoutMark, type LocalCopy } from './local'
import { isSound, migrateUserPreferences } from './migrations'
import { residentPreferencesApi, withKnownWidgets } from './remote'
import {
  getDashboardWidgetKey,
  type DashboardWidget,
  type SceneWidget,
  type StoredPreferences,
  type UserPreferences,
} from './types'

/**
 * True in the cache once the platform has told its whole record since the app's start; what was stored before may be older.
 */
export const getIsLayoutKnownQueryKey = (unitId: number | undefined) => ['is-layout-known', unitId] as const

/** Units whose layout could only be taken from the phone's copy when it was last read. */
const unreadUnits = new Set<number | undefined>()
export const isLayoutUnread = (unitId: number | undefined) => unreadUnits.has(unitId)

/** The platform's record of the unit, or the phone's copy while the platform can't be reached. Fails without either. */
export async function getUserPreferences(unitId: number): Promise<UserPreferences> {
  // Without the profile nobody can tell whose copy would count; the platform knows whom it answers.
  const residentId = await getResidentId().catch(() => undefined)
  try {
    if (!residentId) return (await getRemotePreferences(unitId)).preferences
    await sendChanges(unitId)
    const { preferences, isKnown } = await getRemotePreferences(unitId)
    // An edit made meanwhile stays: `setUserPreferences` sends it.
    const copy = await localCopyOf(unitId, residentId).update((latest) => (latest?.unsent ? latest : preferences))
    // Last, so that nobody takes the record before this one for the platform's.
    client.setQueryData(getIsLayoutKnownQueryKey(unitId), isKnown)
    unreadUnits.delete(unitId)
    return migrateUserPreferences(withoutMark(copy))
  } catch (error) {
    console.warn('Failed to fetch remote user preferences. Using local: ', error)
    const local = residentId ? await localUserPreferences.getUserPreferences(unitId, residentId) : null
    // An empty layout in its place would be edited, and then replace the resident's own.
    if (!residentId || !local) throw error
    unreadUnits.add(unitId)
    return upgradeLocalCopy(unitId, residentId, local)
  }
}

async function getRemotePreferences(unitId: number) {
  const remote = await residentPreferencesApi.getUserPreferences(unitId)
  const preferences = migrateUserPreferences(remote)
  const isKnown = isSound(remote)
  if (isKnown && isNewer(preferences, remote)) {
    console.info('Migrated remote user preferences from', remote?.version, 'to', preferences.version)
    await residentPreferencesApi.setUserPreferences(unitId, preferences)
  }
  return { preferences, isKnown }
}

async function upgradeLocalCopy(unitId: number, residentId: number, local: StoredPreferences) {
  const preferences = migrateUserPreferences(local)
  if (isNewer(preferences, local)) {
    console.info('Offline: Migrated local user preferences from', local.version, 'to', preferences.version)
    await localCopyOf(unitId, residentId).update((latest) => ({ ...latest, ...preferences }))
  }
  return preferences
}

const isNewer = ({ version }: UserPreferences, stored: StoredPreferences | null) => version > (stored?.version ?? 0)

/**
 * Changes `previous` to `preferences`, and leaves alone what another phone has changed since. Done once the phone has stored
 * it: without a connection the platform gets it at the next contact. Fails when the platform refuses it.
 */
export async function setUserPreferences(
  unitId: number | undefined,
  preferences: UserPreferences,
  previous?: UserPreferences,
) {
  if (!unitId) throw new Error('Cannot set user preferences without unit id')
  await localCopyOf(unitId, await getResidentId()).update((copy) => ({
    ...preferences,
    unsent: true,
    before: copy?.unsent ? withEarlierEdit(copy) : previous && [previous],
  }))
  const refusal = await sendChanges(unitId).catch((error) => console.warn(FAILED, error))
  if (refusal) throw refusal
}

/** Its request may be on its way, or only the reply to it have got lost. */
const withEarlierEdit = ({ unsent: _, before, ...edited }: LocalCopy) => before && [...before, edited]

const FAILED = 'Failed to set remote user preferences: '

/** The platform's record stays. */
export async function clearUserPreferences(unitId: number | undefined) {
  if (!unitId) throw new Error('Cannot clear user preferences without unit id')
  await localUserPreferences.clearUserPreferences(unitId, await getResidentId())
}

/** One request at a time, each with the latest changes: an older record never arrives last. */
const requests = new AsyncQueue()

/** The answer to the latest changes, if it was a no. */
let lastRefusal: Error | undefined

/** Resolves with the platform's refusal, also for changes that an earlier request has taken along. */
const sendChanges = (unitId: number) =>
  requests.add(async () => {
    // Looked up when it is this one's turn: another resident may have signed in meanwhile.
    const local = localCopyOf(unitId, await getResidentId())
    const copy = await local.get()
    if (!copy?.unsent) return lastRefusal
    const preferences = await mergeIntoRemote(unitId, copy)
    lastRefusal = await send(unitId, preferences)
    await local.update((latest) => (latest === copy ? withKnownWidgets(preferences) : latest))
    return lastRefusal
  })

async function mergeIntoRemote(unitId: number, copy: LocalCopy) {
  const after = migrateUserPreferences(withoutMark(copy))
  const remote = copy.before && (await residentPreferencesApi.getWholeUserPreferences(unitId))
  if (!copy.before || !remote || !isSound(remote)) return after
  const held = migrateUserPreferences(remote)
  const edit = { before: copy.before.map(migrateUserPreferences), after }
  return { ...held, ...mergeRecord(edit, held, { dashboard: mergeDashboard }) }
}

const mergeDashboard = (edit: Edit<UserPreferences['dashboard']>, held: UserPreferences['dashboard']) => ({
  ...held,
  ...mergeRecord(edit, held, {
    primaryWidgets: mergeEntries((key) => key),
    scenes: mergeEntries<SceneWidget, string>(getDashboardWidgetKey),
    widgets: mergeEntries<DashboardWidget, string>(getDashboardWidgetKey),
  }),
})

/** What the platform refuses outright is not sent again; its own record then holds. */
async function send(unitId: number, preferences: UserPreferences) {
  try {
    await residentPreferencesApi.setUserPreferences(unitId, preferences)
    return undefined
  } catch (error) {
    if (!isRefused(error)) throw error
    console.warn(FAILED, error)
    return error as Error
  }
}
