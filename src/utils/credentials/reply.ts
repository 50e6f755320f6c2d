import { AxiosError, type AxiosResponse } from 'axios'
import { isApiCredentials } from './types'

/** Anything else than credentials counts as a failed request: a hotel's log-in page answers every address with 200. */
export function credentialsIn(reply: AxiosResponse<unknown>) {
  if (isApiCredentials(reply.data)) return reply.data
  const message = 'The reply holds no credentials'
  throw new AxiosError(message, AxiosError.ERR_BAD_RESPONSE, reply.config, reply.request, reply)
}
