export type { AuthState } from '../../app/store/atoms/authentication'
export { AuthStateProvider } from './AuthStateProvider'
export { followOtherTabs } from './followOtherTabs'
export { useAuthState, useLogout, useSetLoggedIn } from './hooks'
export { logout } from './logout'
export {
  addAuthStateEventListener,
  getAuthState,
  getFinalizedAuthState,
  isFinalizedAuthState,
  onAuthStateFinalized,
  setLoggedIn,
  signalClearSessionTimeOut,
  signalLogin,
  signalLogout,
  signalSessionTimeOut,
} from './signals'
export { runAuthStateStep } from './steps'
export { useSession } from './useSession'
