import { answer, listen, record } from '../standIn'
import type { Push } from './types'

export const push: Push = {
  getToken: async () => 'browser',
  register: async () => record('push.register'),
  unregister: () => record('push.unregister'),
  getLaunchNotification: async () => answer('launchNotification'),
  onToken: (listener) => listen('push.token', listener),
  onNotification: (listener) => listen('push.notification', listener),
}
