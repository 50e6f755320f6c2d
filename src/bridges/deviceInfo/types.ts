export interface DeviceInfo {
  /** When the app was installed, in seconds since the epoch. Rejects where the phone can't tell. */
  getInstallTimestamp: () => Promise<unknown>
  /** As people call the phone; empty when it doesn't tell. */
  modelName: string
  /** Of the phone's own system. */
  systemVersion: string
}
