export { emitNewCredentials, subscribeToCredentials } from './announcements'
export { ExpiredRefreshTokenError, NoCredentialsError } from './errors'
export {
  apiCredentialsAreExpired,
  demandFreshApiCredentials,
  getFreshApiCredentials,
  getNewCredentials,
  isTokenPastExpiration,
  refreshApiCredentials,
} from './refresh'
export { deleteSession, login, loginMfa } from './session'
export { bust, clearStoredApiCredentials, getStoredApiCredentials, setStoredApiCredentials } from './store'
export type { ApiCredentials, TwoFactorChallenge } from './types'
