import { asyncStorageKeys, concurrentAsyncStorage } from '../storage'
import type { StoredPreferences, UserPreferences } from './types'

export const userPreferencesAsyncStorageKey = asyncStorageKeys.userPreferences

export interface LocalCopy extends StoredPreferences {
  /** Changes that the platform hasn't got yet. */
  unsent?: true
  /** What they were made to, and the earlier ones among them. Without it the whole copy replaces what the platform has. */
  before?: StoredPreferences[]
}

/** Earlier versions kept one copy for all residents of a unit. */
interface SharedCopy extends StoredPreferences {
  /** The resident (by id) whose changes the platform hasn't got yet. Absent: anybody's, and the platform has them. */
  unsentBy?: number
}

/** Without a resident the name of the copy that earlier versions kept. */
const getUserPreferenceKey = (unitId: number, residentId?: number) =>
  [userPreferencesAsyncStorageKey, unitId, residentId].filter((part) => part !== undefined).join('-')

/** The phone's own copy, for when the platform can't be reached. It outlasts a sign-out, so each resident has theirs. */
export const localCopyOf = (unitId: number, residentId: number) =>
  concurrentAsyncStorage<LocalCopy | null>({
    key: getUserPreferenceKey(unitId, residentId),
    default: () => getUnsentOfSharedCopy(unitId, residentId),
  })

async function getUnsentOfSharedCopy(unitId: number, residentId: number): Promise<LocalCopy | null> {
  const key = getUserPreferenceKey(unitId)
  const copy = await concurrentAsyncStorage<SharedCopy | null>({ key, default: null }).get()
  if (copy?.unsentBy !== residentId) return null
  const { unsentBy: _, ...preferences } = copy
  return { ...preferences, unsent: true }
}

export const localUserPreferences = {
  getUserPreferenceKey,
  getUserPreferences: async (unitId: number, residentId: number) =>
    withoutMark(await localCopyOf(unitId, residentId).get()),
  setUserPreferences: async (unitId: number, residentId: number, preferences: UserPreferences) => {
    await localCopyOf(unitId, residentId).update(() => preferences)
  },
  /** The entry stays, empty: without one the copy of an earlier version would count again. */
  clearUserPreferences: async (unitId: number, residentId: number) => {
    await localCopyOf(unitId, residentId).update(() => null)
  },
}

export function withoutMark(copy: LocalCopy | null): StoredPreferences | null {
  if (!copy) return null
  const { unsent: _, before: __, ...preferences } = copy
  return preferences
}
