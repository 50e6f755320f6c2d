import { mergeDeviceLabels, type DeviceLabels, type MergedDeviceLabels } from '../config/labels'

/** The same object while the texts are the same: a command would otherwise draw all that shows them again. */
export function useDeviceLabels(own: MergedDeviceLabels, configured: DeviceLabels | undefined) {
  // The compiler memoises a hook only if it calls other hooks or says so.
  'use memo'
  return mergeDeviceLabels(own, configured)
}
