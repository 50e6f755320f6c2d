/*
 * Spoils the stored tokens or ends the session on purpose, so that a developer can watch the app
 * refresh or log out. Each action does nothing without stored credentials, and otherwise reports
 * in an alert what should follow.
 */
import {
  deleteSession,
  getStoredApiCredentials,
  setStoredApiCredentials,
  type ApiCredentials,
} from '../../../utils/credentials'
import { alert } from './alert'

type Tokens = ApiCredentials['data']

const REFRESH = 'Tokens should be refreshed automatically on the next API request.'

/**
 * The expiry is in whole seconds, rounded down, so it is never ahead of the clock.
 */
export const expireAccessToken = () =>
  changeTokens({ expires: Math.floor(Date.now() / 1000) }, 'Expired local access token', () => REFRESH)

export const invalidateAccessToken = () =>
  changeTokens({ access_token: '[invalid access token]' }, 'Invalidated local access token', () => REFRESH)

export const invalidateRefreshToken = () =>
  changeTokens({ refresh_token: '[invalid refresh token]' }, 'Invalidated local refresh token', forecastLogout)

/**
 * Fields that are not in the change stay as stored, and the message is made from the changed
 * tokens.
 */
async function changeTokens(change: Partial<Tokens>, title: string, getMessage: (tokens: Tokens) => string) {
  const stored = await getStoredApiCredentials()
  if (!stored) return
  const data = { ...stored.data, ...change }
  await setStoredApiCredentials({ data })
  void alert(title, getMessage(data))
}

export async function revokeSession() {
  // Read before the session is deleted, because the forecast needs the expiry.
  const stored = await getStoredApiCredentials()
  if (!stored) return
  await deleteSession()
  void alert('Deleted user session via API', forecastLogout(stored.data))
}

function forecastLogout({ expires }: Tokens) {
  if (expires === undefined) return 'Automatic logout should occur once the platform refuses the access token.'
  // Seconds become milliseconds: an expiry 90 seconds ahead gives "1.5" minutes.
  const end = expires * 1000
  const minutes = ((end - Date.now()) / 60_000).toFixed(1)
  const time = new Date(end).toLocaleTimeString()
  return `Automatic logout should occur automatically within ${minutes} minutes, when the next API request after ${time} triggers a refresh.`
}
