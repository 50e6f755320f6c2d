import { useMutation } from '@tanstack/react-query'
import { useAtomValue } from 'jotai'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { forgetErrands } from '../errands'
import { setLoggedIn, signalLogin, signalLogout } from './signals'

export const useAuthState = () => useAtomValue(AuthAtom)

const signals = { setLoggedIn, signalLogin, signalLogout }
export const useSetLoggedIn = () => signals

/** Only requests the sign-out. The work is done above the screens, which disappear meanwhile. */
export const useLogout = () => useMutation({ mutationFn: logOut })

async function logOut() {
  signalLogout()
  // After an automatic sign-out they stay, as the same resident returns.
  forgetErrands()
}
