import { useMutation } from '@tanstack/react-query'
import { useAtomValue } from 'jotai'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { setLoggedIn, signalLogin, signalLogout } from './signals'

export const useAuthState = () => useAtomValue(AuthAtom)

const signals = { setLoggedIn, signalLogin, signalLogout }
export const useSetLoggedIn = () => signals

/** Only asks for the sign-out: what belongs to it runs above the screens, which it takes away. */
export const useLogout = () => useMutation({ mutationFn: async () => signalLogout() })
