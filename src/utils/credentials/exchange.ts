import { CanceledError, isAxiosError } from 'axios'
import { crashReporting } from '../../bridges/crashReporting'
import { otherTabs } from '../../bridges/otherTabs'
import { answerWith } from '../http/answers'
import { unauthenticated } from '../http/clients'
import { statusOf } from '../http/failures'
import { asyncStorageKeys, keyValueStore } from '../storage'
import { ExpiredRefreshTokenError } from './errors'
import { credentialsHold, noteNewCredentials } from './expiry'
import { bust, clearStoredApiCredentials, getStoredApiCredentials, setStoredApiCredentials } from './store'
import { isApiCredentials, type ApiCredentials } from './types'

/** Exchanged or refused in this run: the platform takes each refresh token once. */
const used = new Set<string>()

/** The refresh tokens whose exchange has no answer yet; one that was sent twice stands here twice. */
const unanswered: string[] = []

export const isUsed = (refreshToken: string) => used.has(refreshToken)
export const isUnanswered = (refreshToken: string) => unanswered.includes(refreshToken)

/** A second try doesn't wait for the end of the first. */
export async function exchange(refreshToken: string, { isFirst }: { isFirst: boolean }) {
  unanswered.push(refreshToken)
  try {
    const send = () => getNewCredentials(refreshToken)
    // Of two tabs that send the same token at once, the second would take its refusal for the end of the session.
    const credentials = await (isFirst ? otherTabs.inTurn(send) : send())
    used.add(refreshToken)
    noteNewCredentials(credentials)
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
  } finally {
    unanswered.splice(unanswered.indexOf(refreshToken), 1)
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
    // The other try may have been accepted: its answer tells.
    if (unanswered.indexOf(refreshToken) !== unanswered.lastIndexOf(refreshToken))
      throw new CanceledError('Another answer to this refresh is awaited')
    await getCurrent(refreshToken)
    // Another tab of the browser may have been faster, and have stored what it got.
    bust()
    const stored = await getCurrent(refreshToken)
    used.add(refreshToken)
    if ((await lostAnswer) && credentialsHold(stored)) return stored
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
  const noted = await keyValueStore.getItem(asyncStorageKeys.unansweredRefresh)
  await keyValueStore.setItem(asyncStorageKeys.unansweredRefresh, String(expires))
  return noted === String(expires)
}

/** The answer to a refresh counts only for the credentials that asked for it: they can be gone, or another's, by now. */
async function getCurrent(refreshToken: string) {
  const stored = await getStoredApiCredentials()
  if (stored?.data.refresh_token !== refreshToken) throw new CanceledError('Credentials were replaced during a refresh')
  return stored
}
