import { AxiosError, isAxiosError } from 'axios'

/** The status with which the platform has answered a failed request, undefined when no answer came. */
export const statusOf = (error: unknown) => (isAxiosError(error) ? error.response?.status : undefined)

/** Milliseconds for which the platform has asked to be left alone, in seconds or by a date. */
export function getRetryAfter(error: unknown) {
  const answer: unknown = isAxiosError(error) ? error.response?.headers['retry-after'] : undefined
  if (typeof answer !== 'string') return 0
  return Number(answer) * 1000 || Math.max(0, Date.parse(answer) - Date.now()) || 0
}

/** No connection, or none to the platform. */
export const isNetworkError = (error: unknown) => isAxiosError(error) && error.message === 'Network Error'

const KEPT_BACK = 'ERR_KEPT_BACK'

/** For what was held up on the phone until it was too late to send it, or taken back. */
export const createKeptBackError = () => new AxiosError('Network Error', KEPT_BACK)

/** Held up on the phone until it was too late: the platform hasn't heard of it. */
export const isKeptBack = (error: unknown) => isAxiosError(error) && error.code === KEPT_BACK

/** No answer within the time limit. */
export const isOverdue = (error: unknown) =>
  isAxiosError(error) && (error.code === AxiosError.ETIMEDOUT || isKeptBack(error))

/**
 * A clear no from the platform. In trouble, overrun or shown an outdated token, it hasn't looked at the request. After
 * any other failure one read tells whether the change was made all the same.
 */
export function isRefused(error: unknown) {
  const status = statusOf(error)
  return status !== undefined && status < 500 && status !== 401 && status !== 429
}

/**
 * Sent without an answer that could be read: the platform may have done it all the same. For what no quick read can
 * settle, where `isRefused` would leave too much open.
 */
export const isUnanswered = (error: unknown) => (statusOf(error) ?? 0) < 300

interface RefusalBody {
  errors?: ({ description?: string } | null)[]
  description?: string
}

/** What the platform gives as its reasons for a refusal; empty when there is nothing to read. */
export function reasonsOf(error: unknown): string[] {
  const { errors, description } = (isAxiosError<RefusalBody | undefined>(error) && error.response?.data) || {}
  const reasons = Array.isArray(errors) ? errors.map((each) => each?.description) : [description]
  return reasons.filter((reason) => typeof reason === 'string')
}
