import type { DeviceInfo } from './types'

export const deviceInfo: DeviceInfo = {
  // A page counts as installed when it is loaded.
  getInstallTimestamp: async () => Math.floor(performance.timeOrigin / 1000),
  modelName: 'Browser',
  // The system's own version is not to be had; this tells support more.
  systemVersion: navigator.userAgent,
}
