import { AxiosError, type GenericAbortSignal } from 'axios'
import { within } from '../timeLimit'

const READ_LIMIT = 30_000
const WRITE_LIMIT = 60_000

/** Milliseconds after which a request without an answer has failed. */
export const defaultTimeLimit = (method = 'get') => (method.toLowerCase() === 'get' ? READ_LIMIT : WRITE_LIMIT)

export const createNoAnswerError = () => new AxiosError('Network Error', AxiosError.ETIMEDOUT)

/**
 * Fails like a missing network when there is no answer in time, whatever it is that hangs. `work` gets a signal for its
 * requests, which is aborted then and with any of `signals`.
 */
export async function limited<Answer>(
  milliseconds: number,
  signals: (GenericAbortSignal | undefined)[],
  work: (signal: AbortSignal) => Promise<Answer>,
) {
  const requests = new AbortController()
  const end = () => requests.abort()
  if (signals.some((signal) => signal?.aborted)) end()
  signals.forEach((signal) => signal?.addEventListener?.('abort', end))
  try {
    return await within(milliseconds, work(requests.signal), createNoAnswerError)
  } finally {
    end()
    signals.forEach((signal) => signal?.removeEventListener?.('abort', end))
  }
}
