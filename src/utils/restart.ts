import { afterInteractions, getPhoneSystem, SCREEN_CHANGE, wait } from '@habitra/utils'
import { getDefaultStore } from 'jotai'
import { restartingAtom } from '../app/store/atoms/restart'
import { restart as restartBridge } from '../bridges/restart'
import { prepareRestart } from './errands'
import { asyncStorageKeys, keyValueStore } from './storage'
import { within } from './timeLimit'

const SHARED_FOR = 5000
const STORE_LIMIT = 1000
/** Milliseconds until a question that has just been answered has gone. */
const DIALOG_CLOSING = 350

let pending: Promise<void> | undefined

/** Restarts the app. Calls within five seconds share one request; if nothing restarts, it resolves after that time. */
export function restart() {
  pending ??= new Promise((resolve) => {
    afterInteractions(() => void Promise.all([tellNextStart(), closePages()]).finally(restartBridge.request))
    setTimeout(() => {
      pending = undefined
      getDefaultStore().set(restartingAtom, false)
      resolve()
    }, SHARED_FOR)
  })
  return pending
}

const tellNextStart = () => within(STORE_LIMIT, Promise.all([forgetAbsence(), prepareRestart()])).catch(() => undefined)

/** Whoever restarts the app is there: the next start would take their last absence for one that still goes on. */
const forgetAbsence = () => keyValueStore.removeItem(asyncStorageKeys.timeSentToBackground)

/**
 * Of pages that lie above each other, or below a dialog, an iPhone leaves the lowest in front of the restarted app, and
 * nothing in it can be pressed any more.
 */
async function closePages() {
  if (getPhoneSystem() !== 'ios') return
  await wait(DIALOG_CLOSING)
  getDefaultStore().set(restartingAtom, true)
  await wait(SCREEN_CHANGE)
}
