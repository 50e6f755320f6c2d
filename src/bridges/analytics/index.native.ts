import { getAnalytics, logEvent } from '@react-native-firebase/analytics'
import { getId, getInstallations } from '@react-native-firebase/installations'
import { optionalService } from '../firebase'
import type { Analytics } from './types'

const service = optionalService(() => getAnalytics())
const installations = optionalService(() => getInstallations())

/** `logEvent` normally rejects, but throws for a name that the service does not accept. */
const send = async (name: string, parameters: Record<string, unknown>) => service && logEvent(service, name, parameters)

export const analytics: Analytics = {
  // Analytics must never get in the way of the app.
  logEvent: (name, parameters) => void send(name, parameters).catch(() => undefined),
  getInstallationId: async () => {
    if (!installations) throw new Error('This build has no analytics')
    return getId(installations)
  },
}
