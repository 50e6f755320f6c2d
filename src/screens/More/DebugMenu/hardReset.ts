import { logout } from '../../../utils/authentication'
import { restart } from '../../../utils/restart'
import { clearLoginCredentials } from '../../../utils/savedSignIn'
import { keyValueStore } from '../../../utils/storage'

/** Removes everything that the app has stored on this phone, and restarts it. */
export async function hardReset() {
  await logout()
  await clearLoginCredentials()
  await keyValueStore.multiRemove(await keyValueStore.getAllKeys())
  await restart()
}
