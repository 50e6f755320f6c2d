import { crashReporting } from '../bridges/crashReporting'
import { permissions } from '../bridges/permissions'

/** The app's own page in the phone's settings, where a refused permission can be given after all. */
export const openAppSettings = () => void permissions.openSettings().catch(crashReporting.captureException)
