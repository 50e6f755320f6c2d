import { logout } from './authentication'
import { restart } from './restart'
import { clearLoginCredentials } from './savedSignIn'
import { keyValueStore } from './storage'

/** Removes everything that the app has stored on this phone, and restarts it. */
export async function hardReset() {
  await logout()
  await clearLoginCredentials()
  await keyValueStore.multiRemove(await keyValueStore.getAllKeys())
  await restart()
}
