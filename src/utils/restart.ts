import { afterInteractions } from '@habitra/utils'
import { restart as restartBridge } from '../bridges/restart'

const SHARED_FOR = 5000

let pending: Promise<void> | undefined

/** Restarts the app. Calls within five seconds share one request; if nothing restarts, it resolves after that time. */
export function restart() {
  pending ??= new Promise((resolve) => {
    afterInteractions(restartBridge.request)
    setTimeout(() => {
      pending = undefined
      resolve()
    }, SHARED_FOR)
  })
  return pending
}
