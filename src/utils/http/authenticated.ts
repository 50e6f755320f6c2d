import { isAxiosError } from 'axios'
import { getAuthState } from '../authentication/signals'
import { NoCredentialsError } from '../credentials/errors'
import { noteRefusedToken } from '../credentials/expiry'
import { demandFreshApiCredentials } from '../credentials/refresh'
import { getStoredApiCredentials } from '../credentials/store'
import { getApiBaseUrl } from './addresses'
import { createClient, unauthenticated } from './clients'
import { statusOf } from './failures'
import { getSessionSignal } from './session'

const bearer = (token: string) => ({ Authorization: `Bearer ${token}` })

/** A client for the request at hand: the next request asks for another, and gets credentials that are still good. */
export async function authenticated() {
  const { data } = await demandFreshApiCredentials()
  const client = createClient({
    baseURL: getApiBaseUrl(),
    headers: bearer(data.access_token),
    signal: getSessionSignal(),
  })
  client.interceptors.response.use(undefined, async (error: unknown) => {
    if (isAxiosError(error) && error.response) {
      if (error.response.status === 401) {
        console.log(`got a 401 -- maybe needs to refresh (${error.config?.url})`)
        await checkCredentials()
      }
      const address: unknown = error.request?.responseURL ?? error.request?.url // The second is the name in `fetch`.
      if (error.config?.method && address) error.message += `: ${error.config.method.toUpperCase()} ${address}`
    }
    throw error
  })
  return client
}

/** Whether a request was refused for a token that has been replaced since. It has changed nothing. */
export async function hadOutdatedToken(error: unknown) {
  if (!isAxiosError(error) || error.response?.status !== 401) return false
  const credentials = await getStoredApiCredentials()
  return (
    credentials !== undefined &&
    error.config?.headers.Authorization !== bearer(credentials.data.access_token).Authorization
  )
}

/** A 401 can be about the request alone: only a token that is refused everywhere is replaced. */
async function checkCredentials() {
  // The sign-out has little time, and sees to a refused token itself.
  if (getAuthState() === 'UNAUTHENTICATING') return
  const credentials = await getStoredApiCredentials()
  if (!credentials) throw new NoCredentialsError()
  const token = credentials.data.access_token
  try {
    const client = await unauthenticated()
    await client.get('/v2/users/me', { headers: bearer(token), signal: getSessionSignal() })
    console.log('no refresh was needed -- /me succeeded')
    return
  } catch (error) {
    if (statusOf(error) !== 401) return
  }
  noteRefusedToken(token)
  await demandFreshApiCredentials()
}
