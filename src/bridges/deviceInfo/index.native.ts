import { getInstallationTimeAsync } from 'expo-application'
import { modelName } from 'expo-device'
import { Platform } from 'react-native'
import type { DeviceInfo } from './types'

export const deviceInfo: DeviceInfo = {
  getInstallTimestamp: async () => (await getInstallationTimeAsync()).getTime() / 1000,
  modelName: modelName ?? '',
  systemVersion: String(Platform.Version),
}
