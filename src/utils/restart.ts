import { restart as restartBridge } from '../bridges/restart'
import { afterInteractions } from './afterInteractions'

const SHARED_FOR = 5000

let pending: Promise<void> | undefined

/** Starts the app afresh. Whoever asks again within five seconds shares the request; should nothing restart, it then ends. */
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
