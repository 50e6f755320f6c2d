import type { DeviceInfo } from './types'

export const deviceInfo: DeviceInfo = {
  // A page is installed by loading it.
  getInstallTimestamp: async () => Math.floor(performance.timeOrigin / 1000),
}
