import { crashReporting } from '../../bridges/crashReporting'

export const clearSentryUserId = () => crashReporting.setUserId(null)
