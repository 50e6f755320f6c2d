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
  // Browsers offer locks only to https and localhost pages. On others the tabs share no credentials anyway.
  inTurn: (task) => (isSecureContext ? takeTurn(task) : task()),
}

/** Longer than any turn takes, in milliseconds. Only a tab that the browser has suspended could hold one for ever. */
const LONGEST_WAIT = 65_000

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
