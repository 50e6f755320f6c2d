import { crashReporting } from '../../bridges/crashReporting'
import { asyncStorageKeys, getStoredText, keyValueStore } from '../storage'

/** By id alone. It stays after the sign-out: what is opened then, such as an old notification, is still for them. */
export const getLastResident = () => getStoredText(asyncStorageKeys.lastResident)

export const noteResident = (id: number) =>
  void keyValueStore.setItem(asyncStorageKeys.lastResident, String(id)).catch(crashReporting.captureException)
