import {
  activate,
  fetch,
  fetchAndActivate,
  getAll,
  getRemoteConfig,
  getValue,
  setDefaults,
} from '@react-native-firebase/remote-config'
import { optionalService } from '../firebase'
import type { RemoteConfig } from './types'
import { remoteValue } from './value'

const service = optionalService(() => getRemoteConfig())

export const remoteConfig: RemoteConfig = {
  setDefaults: async (defaults) => service && setDefaults(service, defaults),
  fetchAndActivate: async () => service && fetchAndActivate(service),
  fetchAfresh: async () => {
    if (!service) throw new Error('This build has no remote configuration')
    await fetch(service, 0)
    return activate(service)
  },
  getValue: (key) => (service ? getValue(service, key) : remoteValue()),
  getAll: () => (service ? getAll(service) : {}),
}
