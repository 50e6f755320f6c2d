import { useMutation } from '@tanstack/react-query'
import { getDefaultStore, useAtomValue } from 'jotai'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { notificationAtom } from '../../app/store/atoms/notification'
import { setLoggedIn, signalLogin, signalLogout } from './signals'

export const useAuthState = () => useAtomValue(AuthAtom)

const signals = { setLoggedIn, signalLogin, signalLogout }
export const useSetLoggedIn = () => signals

/** Only asks for the sign-out: what belongs to it runs above the screens, which it takes away. */
export const useLogout = () => useMutation({ mutationFn: logOut })

async function logOut() {
  signalLogout()
  // Whoever signs in next has no part in it. Those whom the app signs out by itself come back to it.
  getDefaultStore().set(notificationAtom, null)
}
