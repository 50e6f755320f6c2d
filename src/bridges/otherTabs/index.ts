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
  inTurn: async (task) => (isSecureContext ? navigator.locks.request('habitra', task) : task()),
}
