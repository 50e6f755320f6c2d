import * as Keychain from 'react-native-keychain'
import type { SecureStoreOperations } from './types'

/** The options are the library's own, by name and value; their type here is that of the debug menu's form. */
export const secureStoreOperations: SecureStoreOperations = {
  getInternetCredentials: ({ server }, options) =>
    Keychain.getInternetCredentials(server, options as Keychain.GetOptions),
  setInternetCredentials: ({ server, username, password }, options) =>
    Keychain.setInternetCredentials(server, username, password, options as Keychain.SetOptions),
  resetInternetCredentials: ({ server }, options) => Keychain.resetInternetCredentials({ ...options, server }),
  getSupportedBiometryType: () => Keychain.getSupportedBiometryType(),
  getSecurityLevel: (_entry, options) => Keychain.getSecurityLevel(options as Keychain.AccessControlOption),
}
