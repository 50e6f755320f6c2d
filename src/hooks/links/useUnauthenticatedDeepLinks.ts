import { readInvitation } from './invitation'
import { useDeepLink } from './useDeepLink'

/** The invitation of the link that waits, if it is one. */
export function useUnauthenticatedDeepLinks() {
  const link = useDeepLink()
  return link?.url ? readInvitation(link.url) : undefined
}
