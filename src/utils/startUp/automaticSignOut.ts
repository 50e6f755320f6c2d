import { appState, type AppStatus } from '../../bridges/appState'
import { signalLogout, signalSessionTimeOut } from '../authentication/signals'
import { getStoredApiCredentials } from '../credentials'
import { AsyncQueue } from '../secureStore'
import { asyncStorageKeys, getStoredText, keyValueStore } from '../storage'

const LONGEST_ABSENCE_SECONDS = 300

export const getSentToBackground = async () => (await getStoredText(asyncStorageKeys.timeSentToBackground)) || null

export const setSentToBackground = (text: string) => keyValueStore.setItem(asyncStorageKeys.timeSentToBackground, text)

/** Whether a resident who didn't want to stay signed in was away for too long. `flag` is the stored choice, if known. */
export async function shouldAutoSignout(flag?: string | null) {
  const staySignedIn = flag ?? (await getStoredText(asyncStorageKeys.staySignedIn))
  // Empty: a browser that was full to the last character has refused the "false" in place of "true".
  if (staySignedIn !== 'false' && staySignedIn !== '') return false
  const left = Date.parse((await getSentToBackground()) ?? '')
  const seconds = Math.trunc((Date.now() - left) / 1000)
  return seconds > LONGEST_ABSENCE_SECONDS && Boolean(await getStoredApiCredentials())
}

/** From now on, signs out a resident who returns to the app too late. */
export function addAppEventListener() {
  const changes = new AsyncQueue()
  let previous: AppStatus | 'unknown' = 'unknown'

  appState.onChange((next) => {
    const handle = async () => {
      if (isBeingBackgrounded(previous, next)) await setSentToBackground(new Date().toISOString())
      if (isBeingActivated(previous, next) && (await shouldAutoSignout())) {
        signalLogout()
        signalSessionTimeOut()
      }
      previous = next
    }
    changes.add(handle).catch((error) => console.warn(`Failed to automatically sign out: ${error}`))
  })
}

/** From "inactive" on, the app has already been left: the time of the first step counts. */
const isBeingBackgrounded = (previous: AppStatus | 'unknown', next: AppStatus) =>
  (previous === 'active' || previous === 'unknown') && next !== 'active'

const isBeingActivated = (previous: AppStatus | 'unknown', next: AppStatus) =>
  previous !== 'active' && next === 'active'
