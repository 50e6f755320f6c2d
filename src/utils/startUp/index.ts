export { addAppEventListener, getSentToBackground, setSentToBackground, shouldAutoSignout } from './automaticSignOut'
export { useSetStaySignedIn, useStaySignedIn } from './staySignedIn'
export { useAppState } from './useAppState'
