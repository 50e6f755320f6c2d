import { useAtomValue } from 'jotai'
import { lazyScreen } from '../components/LateScreen'
import { useUnauthenticatedDeepLinks } from '../hooks/links'
import { useAuthState } from '../utils/authentication'
import { HasAcceptedInviteAtom } from './store/atoms/invitation'

export const Registration = lazyScreen(() => import('../screens/Registration'), 'RegistrationStack')

/** The token of the invitation that waits. Once signed in by it, the new resident has no more use for it. */
export function useInviteToken() {
  const [, token] = useUnauthenticatedDeepLinks() ?? []
  const isUsed = useAtomValue(HasAcceptedInviteAtom) === token
  const isSignedIn = useAuthState() === 'AUTHENTICATED'
  return isUsed && isSignedIn ? undefined : token
}
