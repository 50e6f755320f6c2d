/*
 * Signs in and out through the platform's session endpoints. Both sign-in steps go through the
 * unauthenticated client, and credentials from either pass through `keep`, which stores them
 * before the caller gets them. A two-factor challenge is returned unstored; its token goes into
 * the second step. Signing out goes through `api` and doesn't itself touch the stored credentials.
 */
import { anyAnswer, answerWith } from '../http/answers'
import { api } from '../http/api'
import { unauthenticated } from '../http/clients'
import { setStoredApiCredentials } from './store'
import { isApiCredentials, type ApiCredentials, type TwoFactorChallenge } from './types'

/**
 * Stores the credentials and returns them, or returns the challenge of an account with two factors. `signal` cancels
 * the request.
 */
export async function login({ email, password }: { email: string; password: string }, signal?: AbortSignal) {
  const client = await unauthenticated()
  const reply = await client.post('/v1/sessions', { email, password }, signInAnswer, { signal })
  // A reply with both tokens is kept as credentials, even if it also carries a challenge token.
  return isApiCredentials(reply) ? keep(reply) : reply
}

/** `signal` cancels the request. */
export async function loginMfa(answer: { tfa_api_token: string; token: string }, signal?: AbortSignal) {
  const client = await unauthenticated()
  return keep(await client.post('/v1/sessions', answer, answerWith<ApiCredentials>(isApiCredentials), { signal }))
}

/**
 * An empty `tfa_api_token` is no challenge.
 */
const isChallenge = ({ data }: Partial<ApiCredentials | TwoFactorChallenge>) =>
  Boolean(data && 'tfa_api_token' in data && data.tfa_api_token)

const signInAnswer = answerWith<ApiCredentials | TwoFactorChallenge>(
  (reply) => isChallenge(reply) || isApiCredentials(reply),
)

async function keep(credentials: ApiCredentials) {
  await setStoredApiCredentials(credentials)
  return credentials
}

export async function deleteSession() {
  return api.delete('/v2/sessions', anyAnswer)
}
