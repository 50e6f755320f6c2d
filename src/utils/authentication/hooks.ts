import { useMutation } from '@tanstack/react-query'
import { getDefaultStore, useAtomValue } from 'jotai'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { notificationAtom } from '../../app/store/atoms/notification'
import { setLoggedIn, signalLogin, signalLogout } from './signals'

export const useAuthState = () => useAtomValue(AuthAtom)

const signals = { setLoggedIn, signalLogin, signalLogout }
export const useSetLoggedIn = () => signals

/** Only requests the sign-out. The work is done above the screens, which disappear meanwhile. */
export const useLogout = () => useMutation({ mutationFn: logOut })

async function logOut() {
  signalLogout()
  // A pending notification isn't for the next resident. After an automatic sign-out it stays, as the same resident
  // returns.
  getDefaultStore().set(notificationAtom, null)
}
