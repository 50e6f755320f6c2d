import { isRefused } from '../http'
import { getProfile, getProfileQueryKey, type UserProfile } from '../profile'
import { client } from '../queryClient'
import { AsyncQueue } from '../secureStore'
import { localCopyOf, localUserPreferences, withoutMark } from './local'
import { migrateUserPreferences } from './migrations'
import { residentPreferencesApi } from './remote'
import type { StoredPreferences, UserPreferences } from './types'

/** True in the cache once the platform has told its record since the app's start; what was stored before may be older. */
export const getIsLayoutKnownQueryKey = (unitId: number | undefined) => ['is-layout-known', unitId] as const

/** The platform's record of the unit, or the phone's copy while the platform can't be reached. Fails without either. */
export async function getUserPreferences(unitId: number): Promise<UserPreferences> {
  try {
    await sendChanges(unitId)
    const remote = await residentPreferencesApi.getUserPreferences(unitId)
    const preferences = migrateUserPreferences(remote)
    if (isNewer(preferences, remote)) {
      console.info('Migrated remote user preferences from', remote?.version, 'to', preferences.version)
      await residentPreferencesApi.setUserPreferences(unitId, preferences)
    }
    // An edit made meanwhile stays: `setUserPreferences` sends it.
    const copy = await localCopyOf(unitId).update((latest) => (latest?.unsentBy ? latest : preferences))
    // Last, so that nobody takes the record before this one for the platform's.
    client.setQueryData(getIsLayoutKnownQueryKey(unitId), true)
    return migrateUserPreferences(withoutMark(copy))
  } catch (error) {
    console.warn('Failed to fetch remote user preferences. Using local: ', error)
    const local = await localUserPreferences.getUserPreferences(unitId)
    // An empty layout in its place would be edited, and then replace the resident's own.
    if (!local) throw error
    return upgradeLocalCopy(unitId, local)
  }
}

async function upgradeLocalCopy(unitId: number, local: StoredPreferences) {
  const preferences = migrateUserPreferences(local)
  if (isNewer(preferences, local)) {
    console.info('Offline: Migrated local user preferences from', local.version, 'to', preferences.version)
    await localCopyOf(unitId).update((latest) => ({ ...latest, ...preferences }))
  }
  return preferences
}

const isNewer = ({ version }: UserPreferences, stored: StoredPreferences | null) => version > (stored?.version ?? 0)

/** Done once the phone has stored the record: without a connection the platform gets it at the next contact. */
export async function setUserPreferences(unitId: number | undefined, preferences: UserPreferences) {
  if (!unitId) throw new Error('Cannot set user preferences without unit id')
  const unsentBy = await getResidentId()
  await localCopyOf(unitId).update(() => ({ ...preferences, unsentBy }))
  await sendChanges(unitId).catch((error) => console.warn('Failed to set remote user preferences: ', error))
}

/** The platform's record stays. */
export async function clearUserPreferences(unitId: number | undefined) {
  if (!unitId) throw new Error('Cannot clear user preferences without unit id')
  await localUserPreferences.clearUserPreferences(unitId)
}

/** One request at a time, each with the latest changes: an older record never arrives last. */
const requests = new AsyncQueue()

const sendChanges = (unitId: number) =>
  requests.add(async () => {
    const copy = await localCopyOf(unitId).get()
    if (!copy?.unsentBy) return
    const preferences = migrateUserPreferences(withoutMark(copy))
    // Another resident of the unit may use this phone by now.
    if (copy.unsentBy === (await getResidentId())) await send(unitId, preferences)
    await localCopyOf(unitId).update((latest) => (latest === copy ? preferences : latest))
  })

/** What the platform refuses outright is not sent again; its own record then holds. */
async function send(unitId: number, preferences: UserPreferences) {
  try {
    await residentPreferencesApi.setUserPreferences(unitId, preferences)
  } catch (error) {
    if (!isRefused(error)) throw error
    console.warn('Failed to set remote user preferences: ', error)
  }
}

async function getResidentId() {
  const profile = await client.ensureQueryData<UserProfile>({
    queryKey: getProfileQueryKey(),
    queryFn: () => getProfile(),
    retry: false,
    networkMode: 'always',
  })
  return profile.id
}
