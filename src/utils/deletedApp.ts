import { getPhoneSystem } from '@habitra/utils'
import { crashReporting } from '../bridges/crashReporting'
import { clearStoredApiCredentials } from './credentials'
import { removeSnapshot } from './queryClient'
import { clearLoginCredentials } from './savedSignIn'
import { keyValueStore } from './storage'

/**
 * An iPhone keeps the secure entries of an app that was deleted: installed again, the app would have its last resident
 * signed in. A store that can't be read says nothing about that.
 */
export async function forgetDeletedApp() {
  if (getPhoneSystem() !== 'ios') return
  try {
    if ((await keyValueStore.getAllKeys()).length) return
    await Promise.all([clearStoredApiCredentials(), clearLoginCredentials(), removeSnapshot()])
  } catch (error) {
    crashReporting.captureException(error)
  }
}
