import { bust } from './credentials'
import { secureStore } from './secureStore'
import { keychainKeys } from './storage'

/** With these the phone gives the saved sign-in to its owner only. */
export const biometricsOptions = { biometricPrompt: 'Authenticate' }

/** Asks for the owner's face or finger. False without a saved sign-in; rejects when the owner isn't recognised. */
export const getLoginCredentials = () => secureStore.getItem(keychainKeys.login(), biometricsOptions)

export const setLoginCredentials = ({ email, password }: { email: string; password: string }) =>
  secureStore.setItem(keychainKeys.login(), { username: email, password }, biometricsOptions)

export async function clearLoginCredentials() {
  await secureStore.removeItem(keychainKeys.login())
  bust()
}
