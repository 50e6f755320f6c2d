export {
  followLinks,
  getDeepLink,
  setDeepLink,
  subscribeToDeepLink,
  takeUpInitialLink,
  type UniversalLink,
} from './deepLinkStore'
export type { Invitation } from './invitation'
export { onDynamicLink } from './onDynamicLink'
export { useAuthenticatedDeepLinks } from './useAuthenticatedDeepLinks'
export { useBranch } from './useBranch'
export { useClearDeepLinkOnMount, useDeepLink } from './useDeepLink'
export { markInvitationUsed } from './usedInvitations'
export { useUnauthenticatedDeepLinks } from './useUnauthenticatedDeepLinks'
