import { CanceledError, isAxiosError } from 'axios'
import { crashReporting } from '../../bridges/crashReporting'
import { otherTabs } from '../../bridges/otherTabs'
import { getAuthState, signalLogout, signalSessionTimeOut } from '../authentication/signals'
import { answerWith } from '../http/answers'
import { unauthenticated } from '../http/clients'
import { statusOf } from '../http/failures'
import { asyncStorageKeys, keyValueStore } from '../storage'
import { ExpiredRefreshTokenError, NoCredentialsError } from './errors'
import {
  bust,
  clearStoredApiCredentials,
  getStoredApiCredentials,
  readApiCredentials,
  setStoredApiCredentials,
} from './store'
import { isApiCredentials, type ApiCredentials } from './types'

const EXPIRY_MARGIN_SECONDS = 30

let pending: { refreshToken: string; answer: Promise<ApiCredentials> } | undefined

/**
 * An access token that came as if it had run out: the phone's clock is ahead. When it really has, the platform refuses it;
 * renewed by that clock it would be before every request.
 */
let tokenFromThePast: string | undefined

/** Exchanged or refused in this run: the platform takes each refresh token once. */
const usedRefreshTokens = new Set<string>()

export const isTokenPastExpiration = (expires: number) => expires <= Date.now() / 1000 + EXPIRY_MARGIN_SECONDS

export function apiCredentialsAreExpired(credentials: ApiCredentials | undefined) {
  if (!credentials?.data) return true
  const { expires } = credentials.data
  return expires !== undefined && isTokenPastExpiration(expires)
}

export async function refreshApiCredentials({ forceRefresh = false } = {}): Promise<ApiCredentials> {
  const stored = await readApiCredentials()
  const refreshToken = stored?.data.refresh_token
  if (!refreshToken) {
    // The credentials were refused and are being cleared: this caller gets the same answer as the others.
    if (pending && usedRefreshTokens.has(pending.refreshToken)) return pending.answer
    throw new NoCredentialsError()
  }
  // A refresh still running for a previous resident is none of this one's.
  if (pending?.refreshToken === refreshToken) return pending.answer
  if (!forceRefresh && (stored.data.access_token === tokenFromThePast || !apiCredentialsAreExpired(stored)))
    return stored
  if (usedRefreshTokens.has(refreshToken)) throw new ExpiredRefreshTokenError()

  const refresh = { refreshToken, answer: exchange(refreshToken) }
  pending = refresh
  try {
    return await refresh.answer
  } finally {
    if (pending === refresh) pending = undefined
  }
}

async function exchange(refreshToken: string) {
  try {
    // Of two tabs that send the same token at once, the second would take its refusal for the end of the session.
    const credentials = await otherTabs.inTurn(() => getNewCredentials(refreshToken))
    usedRefreshTokens.add(refreshToken)
    const { access_token, expires } = credentials.data
    if (Number(expires) * 1000 <= Date.now()) tokenFromThePast = access_token
    return credentials
  } catch (error) {
    // Errors are logged as text: as objects they would show their request, tokens included.
    if (error instanceof ExpiredRefreshTokenError) {
      console.log(`refresh request was rejected: ${error}`)
    } else if (isAxiosError(error)) {
      console.log(`non-401 request error occurred while refreshing tokens: ${error}`)
    } else {
      console.error(`unexpected error occurred while refreshing tokens: ${error}`)
      crashReporting.captureException(error)
    }
    throw error
  }
}

export async function getNewCredentials(refreshToken: string, signal?: AbortSignal) {
  const client = await unauthenticated()
  const lostAnswer = noteRefresh().catch(() => false)
  try {
    const headers = { 'authorization-x-refresh': refreshToken }
    const reply = await client.post('/v1/tokens', {}, answerWith<ApiCredentials>(isApiCredentials), { headers, signal })
    const { signedOut } = await getCurrent(refreshToken)
    const credentials = signedOut ? { ...reply, signedOut } : reply
    await setStoredApiCredentials(credentials)
    await keyValueStore.removeItem(asyncStorageKeys.unansweredRefresh).catch(() => undefined)
    return credentials
  } catch (error) {
    if (statusOf(error) !== 401) throw error
    await getCurrent(refreshToken)
    // Another tab of the browser may have been faster, and have stored what it got.
    bust()
    const stored = await getCurrent(refreshToken)
    usedRefreshTokens.add(refreshToken)
    if ((await lostAnswer) && !apiCredentialsAreExpired(stored)) return stored
    // The sign-out that follows clears them again, and reports when that fails.
    await clearStoredApiCredentials().catch(() => undefined)
    throw new ExpiredRefreshTokenError()
  }
}

/**
 * Whether these credentials were sent before and no answer came, as when the page is reloaded at that moment. Their
 * refresh token may be spent, so a refusal doesn't mean that the session is over: the access token still holds.
 */
async function noteRefresh() {
  const { expires } = (await getStoredApiCredentials())?.data ?? {}
  if (expires === undefined) return false
  const unanswered = await keyValueStore.getItem(asyncStorageKeys.unansweredRefresh)
  await keyValueStore.setItem(asyncStorageKeys.unansweredRefresh, String(expires))
  return unanswered === String(expires)
}

/** The answer to a refresh counts only for the credentials that asked for it: they can be gone, or another's, by now. */
async function getCurrent(refreshToken: string) {
  const stored = await getStoredApiCredentials()
  if (stored?.data.refresh_token !== refreshToken) throw new CanceledError('Credentials were replaced during a refresh')
  return stored
}

/** Null when nobody is signed in. */
export async function getFreshApiCredentials(options?: { forceRefresh?: boolean }) {
  try {
    return await refreshApiCredentials(options)
  } catch (error) {
    if (error instanceof NoCredentialsError) return null
    throw error
  }
}

/** Signs the resident out when the platform no longer knows them. */
export async function demandFreshApiCredentials(options?: { forceRefresh?: boolean }) {
  try {
    return await refreshApiCredentials(options)
  } catch (error) {
    if (error instanceof ExpiredRefreshTokenError) {
      // Whoever is signing out already knows why.
      const unasked = getAuthState() === 'AUTHENTICATED'
      signalLogout()
      if (unasked) signalSessionTimeOut()
    }
    if (error instanceof NoCredentialsError) signalLogout()
    throw error
  }
}
