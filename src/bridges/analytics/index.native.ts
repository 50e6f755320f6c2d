import { getAnalytics, logEvent } from '@react-native-firebase/analytics'
import { optionalService } from '../firebase'
import type { Analytics } from './types'

const service = optionalService(() => getAnalytics())

/** The service rejects, but throws at a name that it doesn't take. */
const send = async (name: string, parameters: Record<string, unknown>) => service && logEvent(service, name, parameters)

export const analytics: Analytics = {
  // Counting must not disturb what is counted.
  logEvent: (name, parameters) => void send(name, parameters).catch(() => undefined),
}
