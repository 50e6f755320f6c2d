import { record } from '../standIn'
import { secureStore } from '.'
import type { ProtectionOptions, SecureStoreOperations } from './types'

const ask = (operation: keyof SecureStoreOperations, server: string, options: ProtectionOptions) =>
  record(`secureStore.${operation}`, { server, options })

/** A browser protects all entries alike. Where the phone would ask for its owner, this one does, too. */
const toPrompt = ({ authenticationPrompt }: ProtectionOptions) =>
  authenticationPrompt && { biometricPrompt: authenticationPrompt.title }

export const secureStoreOperations: SecureStoreOperations = {
  getInternetCredentials: async ({ server }, options) => {
    ask('getInternetCredentials', server, options)
    return secureStore.getItem(server, toPrompt(options))
  },
  setInternetCredentials: async ({ server, ...entry }, options) => {
    ask('setInternetCredentials', server, options)
    return secureStore.setItem(server, entry, toPrompt(options))
  },
  resetInternetCredentials: async ({ server }, options) => {
    ask('resetInternetCredentials', server, options)
    return secureStore.removeItem(server)
  },
  getSupportedBiometryType: () => secureStore.getSupportedBiometryType(),
  getSecurityLevel: async () => null,
}
