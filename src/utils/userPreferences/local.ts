import { asyncStorageKeys, concurrentAsyncStorage, keyValueStore } from '../storage'
import type { StoredPreferences, UserPreferences } from './types'

export const userPreferencesAsyncStorageKey = asyncStorageKeys.userPreferences

interface LocalCopy extends StoredPreferences {
  /** The resident (by id) whose changes the platform hasn't got yet. Absent: it has them all. */
  unsentBy?: number
}

const getUserPreferenceKey = (unitId: number) => `${userPreferencesAsyncStorageKey}-${unitId}`

/** The phone's own copy, for when the platform can't be reached. */
export const localCopyOf = (unitId: number) =>
  concurrentAsyncStorage<LocalCopy | null>({ key: getUserPreferenceKey(unitId), default: null })

export const localUserPreferences = {
  getUserPreferenceKey,
  getUserPreferences: async (unitId: number) => withoutMark(await localCopyOf(unitId).get()),
  setUserPreferences: async (unitId: number, preferences: UserPreferences) => {
    await localCopyOf(unitId).update(() => preferences)
  },
  clearUserPreferences: async (unitId: number) => {
    await localCopyOf(unitId).update(() => null)
    await keyValueStore.removeItem(getUserPreferenceKey(unitId))
  },
}

export function withoutMark(copy: LocalCopy | null): StoredPreferences | null {
  if (!copy) return null
  const { unsentBy: _, ...preferences } = copy
  return preferences
}
