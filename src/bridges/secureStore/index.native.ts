import * as Keychain from 'react-native-keychain'
import type { SecureStore, SecureStoreOptions } from './types'

export const secureStore: SecureStore = {
  getSupportedBiometryType: () => Keychain.getSupportedBiometryType(),
  getItem: async (server, options) => {
    const found = await Keychain.getInternetCredentials(server, protection(options))
    return found && { username: found.username, password: found.password }
  },
  setItem: async (server, { username, password }, options) =>
    Boolean(await Keychain.setInternetCredentials(server, username, password, protection(options))),
  removeItem: (server) => Keychain.resetInternetCredentials({ server }),
}

const protection = ({ biometricPrompt }: SecureStoreOptions = {}) =>
  biometricPrompt === undefined
    ? // Neither a backup nor the move to a new iPhone takes it along.
      { accessible: Keychain.ACCESSIBLE.AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY }
    : {
        accessControl: Keychain.ACCESS_CONTROL.BIOMETRY_CURRENT_SET,
        accessible: Keychain.ACCESSIBLE.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
        authenticationPrompt: { title: biometricPrompt },
      }
