import type { AuthState } from '../../app/store/atoms/authentication'
import type { OtherTabs } from './types'

const channel = new BroadcastChannel('habitra')

export const otherTabs: OtherTabs = {
  tell: (state) => channel.postMessage(state),
  onNews: (listener) => {
    const hear = ({ data }: MessageEvent<AuthState>) => listener(data)
    channel.addEventListener('message', hear)
    return () => channel.removeEventListener('message', hear)
  },
  // Browsers lend their locks to https pages and to pages of this machine only; on others tabs share no secrets.
  inTurn: (task) => (isSecureContext ? takeTurn(task) : task()),
}

/** A tab that its browser has suspended keeps its turn: longer than this nobody waits. */
const LONGEST_WAIT = 5000

async function takeTurn<Result>(task: () => Promise<Result>): Promise<Result> {
  let isTurn = false
  try {
    return await navigator.locks.request('habitra', { signal: AbortSignal.timeout(LONGEST_WAIT) }, () => {
      isTurn = true
      return task()
    })
  } catch (error) {
    if (isTurn) throw error
    return task()
  }
}
