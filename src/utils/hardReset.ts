import { logout } from './authentication'
import { restart } from './restart'
import { clearLoginCredentials } from './savedSignIn'
import { keyValueStore } from './storage'

/** Takes everything of the app off this phone, and starts it afresh. */
export async function hardReset() {
  await logout()
  await clearLoginCredentials()
  await keyValueStore.multiRemove(await keyValueStore.getAllKeys())
  await restart()
}
