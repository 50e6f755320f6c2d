import { api } from '../http/api'
import { unauthenticated } from '../http/clients'
import { credentialsIn } from './reply'
import { setStoredApiCredentials } from './store'
import type { ApiCredentials, TwoFactorChallenge } from './types'

/**
 * Stores the credentials and returns them, or returns the challenge of an account with two factors. `signal` cancels
 * the request.
 */
export async function login({ email, password }: { email: string; password: string }, signal?: AbortSignal) {
  const client = await unauthenticated()
  const reply = await client.post<TwoFactorChallenge | null>('/v1/sessions', { email, password }, { signal })
  if (reply.data?.data?.tfa_api_token) return reply.data
  return keep(credentialsIn(reply))
}

/** `signal` cancels the request. */
export async function loginMfa(answer: { tfa_api_token: string; token: string }, signal?: AbortSignal) {
  const client = await unauthenticated()
  return keep(credentialsIn(await client.post('/v1/sessions', answer, { signal })))
}

async function keep(credentials: ApiCredentials) {
  await setStoredApiCredentials(credentials)
  return credentials
}

export async function deleteSession() {
  return api.delete('/v2/sessions')
}
