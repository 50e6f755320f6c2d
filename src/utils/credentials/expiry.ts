import type { ApiCredentials } from './types'

const EXPIRY_MARGIN_SECONDS = 30

/**
 * An access token that came as if it had run out: the phone's clock is ahead. When it really has, the platform refuses it;
 * renewed by that clock it would be before every request.
 */
let tokenFromThePast: string | undefined

let refusedToken: string | undefined

export const isTokenPastExpiration = (expires: number) => expires <= Date.now() / 1000 + EXPIRY_MARGIN_SECONDS

export function apiCredentialsAreExpired(credentials: ApiCredentials | undefined) {
  if (!credentials?.data) return true
  const { expires } = credentials.data
  return expires !== undefined && isTokenPastExpiration(expires)
}

/** Whether requests can be sent with these credentials. */
export function credentialsHold(credentials: ApiCredentials) {
  const { access_token } = credentials.data
  return access_token !== refusedToken && (access_token === tokenFromThePast || !apiCredentialsAreExpired(credentials))
}

/** Whether the phone's clock, as far as it can be trusted, leaves the access token no more than `seconds`. */
export const credentialsEndWithin = (seconds: number, { data: { access_token, expires = Infinity } }: ApiCredentials) =>
  access_token !== tokenFromThePast && expires <= Date.now() / 1000 + seconds

export function noteNewCredentials(credentials: ApiCredentials) {
  if (apiCredentialsAreExpired(credentials)) tokenFromThePast = credentials.data.access_token
}

/** The platform refuses this access token, whenever it is to end. */
export const noteRefusedToken = (token: string) => void (refusedToken = token)
