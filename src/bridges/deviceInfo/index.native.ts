import { modelName } from 'expo-device'
import { Platform } from 'react-native'
import { ownModule } from '../ownModule'
import type { DeviceInfo } from './types'

const installDate = ownModule<{ getTimestamp: () => Promise<unknown> }>('InstallDate')

export const deviceInfo: DeviceInfo = {
  getInstallTimestamp: async () => {
    if (!installDate) throw new Error('This build has no install date')
    return installDate.getTimestamp()
  },
  modelName: modelName ?? '',
  systemVersion: String(Platform.Version),
}
