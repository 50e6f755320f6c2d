import { getAnalytics, logEvent } from '@react-native-firebase/analytics'
import { optionalService } from '../firebase'
import type { Analytics } from './types'

const service = optionalService(() => getAnalytics())

/** `logEvent` normally rejects, but throws for a name that the service does not accept. */
const send = async (name: string, parameters: Record<string, unknown>) => service && logEvent(service, name, parameters)

export const analytics: Analytics = {
  // Analytics must never get in the way of the app.
  logEvent: (name, parameters) => void send(name, parameters).catch(() => undefined),
}
