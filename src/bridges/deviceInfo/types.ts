export interface DeviceInfo {
  /** When the app was installed, in seconds since the epoch. Rejects in a build that can't tell. */
  getInstallTimestamp: () => Promise<unknown>
}
