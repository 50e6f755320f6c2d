import { authenticated } from '../http/authenticated'
import { unauthenticated } from '../http/clients'
import { credentialsIn } from './reply'
import { setStoredApiCredentials } from './store'
import type { ApiCredentials, TwoFactorChallenge } from './types'

/**
 * Credentials are stored before they are returned; an account with two factors answers with a challenge first. The
 * signal takes the request back.
 */
export async function login({ email, password }: { email: string; password: string }, signal?: AbortSignal) {
  const client = await unauthenticated()
  const reply = await client.post<TwoFactorChallenge | null>('/v1/sessions', { email, password }, { signal })
  if (reply.data?.data?.tfa_api_token) return reply.data
  return keep(credentialsIn(reply))
}

/** The signal takes the code back while it is on its way. */
export async function loginMfa(answer: { tfa_api_token: string; token: string }, signal?: AbortSignal) {
  const client = await unauthenticated()
  return keep(credentialsIn(await client.post('/v1/sessions', answer, { signal })))
}

async function keep(credentials: ApiCredentials) {
  await setStoredApiCredentials(credentials)
  return credentials
}

export async function deleteSession() {
  const client = await authenticated()
  return client.delete('/v2/sessions')
}
