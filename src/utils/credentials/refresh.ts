import { getAuthState, signalLogout, signalSessionTimeOut } from '../authentication/signals'
import { createNoAnswerError } from '../http/limits'
import { within } from '../timeLimit'
import { ExpiredRefreshTokenError, NoCredentialsError } from './errors'
import { isUsed } from './exchange'
import { credentialsEndWithin, credentialsHold } from './expiry'
import { LATE_AFTER, startRenewal, type Renewal } from './renewal'
import { readApiCredentials } from './store'
import type { ApiCredentials } from './types'

/** An access token is renewed this many seconds before it ends, while no request has to wait for the new token. */
const EARLY_SECONDS = 300
/** Milliseconds between two such renewals: to a phone whose clock is ahead every token seems to end soon. */
const EARLY_PAUSE = 30_000

let pending: Renewal | undefined
let renewedEarly = { token: '', at: 0 }

/** Gives the stored tokens while they hold, then new ones; with `forceRefresh` always new ones, or an error after 10 s. */
export async function refreshApiCredentials({ forceRefresh = false } = {}): Promise<ApiCredentials> {
  const stored = await readApiCredentials()
  const refreshToken = stored?.data.refresh_token
  if (!refreshToken) {
    // The credentials were refused and are being cleared: this caller fails like those who asked for the renewal.
    if (pending && isUsed(pending.refreshToken)) return pending.answer
    throw new NoCredentialsError()
  }
  const isGood = credentialsHold(stored)
  if (isGood && !forceRefresh) {
    renewEarly(stored)
    return stored
  }
  const { answer, insist } = getRenewal(refreshToken)
  if (!isGood) insist()
  return forceRefresh ? within(LATE_AFTER, answer, createNoAnswerError) : answer
}

function getRenewal(refreshToken: string) {
  // A renewal of another refresh token, such as the previous resident's, doesn't count.
  if (pending?.refreshToken === refreshToken) return pending
  if (isUsed(refreshToken)) throw new ExpiredRefreshTokenError()
  const renewal = startRenewal(refreshToken)
  pending = renewal
  const end = () => {
    if (pending === renewal) pending = undefined
  }
  renewal.answer.then(end, (error) => {
    end()
    // The callers, who would sign out, may have stopped waiting.
    if (getAuthState() === 'AUTHENTICATED') signOutAfter(error)
  })
  return renewal
}

function renewEarly(credentials: ApiCredentials) {
  const { access_token, refresh_token } = credentials.data
  const now = Date.now()
  if (!credentialsEndWithin(EARLY_SECONDS, credentials) || isUsed(refresh_token)) return
  if (access_token === renewedEarly.token || now < renewedEarly.at + EARLY_PAUSE) return
  if (getAuthState() !== 'AUTHENTICATED') return
  renewedEarly = { token: access_token, at: now }
  getRenewal(refresh_token)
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
    signOutAfter(error)
    throw error
  }
}

function signOutAfter(error: unknown) {
  if (error instanceof ExpiredRefreshTokenError) {
    // Whoever is signing out already knows why.
    const unasked = getAuthState() === 'AUTHENTICATED'
    signalLogout()
    if (unasked) signalSessionTimeOut()
  }
  if (error instanceof NoCredentialsError) signalLogout()
}
