import { fetchAndActivate, getAll, getRemoteConfig, getValue, setDefaults } from '@react-native-firebase/remote-config'
import { optionalService } from '../firebase'
import type { RemoteConfig } from './types'
import { remoteValue } from './value'

const service = optionalService(() => getRemoteConfig())

export const remoteConfig: RemoteConfig = {
  setDefaults: async (defaults) => service && setDefaults(service, defaults),
  fetchAndActivate: async () => service && fetchAndActivate(service),
  getValue: (key) => (service ? getValue(service, key) : remoteValue()),
  getAll: () => (service ? getAll(service) : {}),
}
