import { afterInteractions } from '@habitra/utils'
import { restart as restartBridge } from '../bridges/restart'
import { asyncStorageKeys, keyValueStore } from './storage'
import { within } from './timeLimit'

const SHARED_FOR = 5000
const STORE_LIMIT = 1000

let pending: Promise<void> | undefined

/** Restarts the app. Calls within five seconds share one request; if nothing restarts, it resolves after that time. */
export function restart() {
  pending ??= new Promise((resolve) => {
    afterInteractions(() => void forgetAbsence().finally(restartBridge.request))
    setTimeout(() => {
      pending = undefined
      resolve()
    }, SHARED_FOR)
  })
  return pending
}

/** Whoever restarts the app is there: the next start would take their last absence for one that still goes on. */
const forgetAbsence = () =>
  within(STORE_LIMIT, keyValueStore.removeItem(asyncStorageKeys.timeSentToBackground)).catch(() => undefined)
