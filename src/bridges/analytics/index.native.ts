import { getAnalytics, logEvent } from '@react-native-firebase/analytics'
import { optionalService } from '../firebase'
import type { Analytics } from './types'

const service = optionalService(getAnalytics)

export const analytics: Analytics = {
  logEvent: (name, parameters) => {
    // Counting must not disturb what is counted.
    if (service) logEvent(service, name, parameters).catch(() => undefined)
  },
}
