import { Socket as ChannelSocket, type Timer } from 'phoenix'
import { crashReporting } from '../../bridges/crashReporting'
import { getStoredApiCredentials } from '../credentials'
import { answerWith, api, isNetworkError, statusOf } from '../http'

/** What the client has beside its published types. */
declare module 'phoenix' {
  interface Socket {
    channels: Channel[]
    closeWasClean: boolean
    conn: { readyState: number } | null
    params: () => object
    reconnectTimer: Timer
  }
  interface Channel {
    joinedOnce: boolean
    params: () => object
  }
}

interface TokenError {
  message: string
  code?: string
  status?: number
}

/** The client's socket, with a new token for each connection: the platform accepts a token only once. */
export class Socket extends ChannelSocket {
  /** Failed token requests since the last report. */
  errors: TokenError[] = []
  errorThreshold = 5
  private attempt = 0

  /** Also called by the client's reconnect timer. */
  override async connect() {
    const attempt = ++this.attempt
    const isSuperseded = () => attempt !== this.attempt
    try {
      const token = await fetchToken()
      if (isSuperseded()) return
      this.params = () => ({ token })
      super.connect()
    } catch (error) {
      const signedOut = statusOf(error) === 401 && !(await getStoredApiCredentials())
      if (signedOut || isSuperseded()) return
      this.reconnectTimer.scheduleTimeout()
      this.count(error)
    }
  }

  override disconnect(...args: Parameters<ChannelSocket['disconnect']>) {
    this.attempt++
    super.disconnect(...args)
  }

  private count(error: unknown) {
    if (isNetworkError(error) || statusOf(error) === 401) return
    // Picked one by one: the request that an error carries holds the resident's credentials.
    const { message, code } = error as TokenError
    this.errors.push({ message, code, status: statusOf(error) })
    this.checkErrorsCountAndReportToSentry()
  }

  checkErrorsCountAndReportToSentry() {
    if (!this.errors.length || this.errors.length % this.errorThreshold) return
    crashReporting.captureException(new Error(`Socket token errors: ${JSON.stringify(this.errors)}`))
    this.errors = []
  }
}

async function fetchToken() {
  const answer = answerWith<{ token: string }>(({ token }) => typeof token === 'string' && token !== '')
  const { token } = await api.post('/v1/authentication/websocket-token', undefined, answer)
  return token
}
