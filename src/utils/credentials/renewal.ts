import { exchange, isUnanswered } from './exchange'
import type { ApiCredentials } from './types'

/** Milliseconds after which the platform's answer is late. It still counts when it comes. */
export const LATE_AFTER = 10_000

/** One for each refresh token: all who need new tokens at once wait for the same answer. */
export interface Renewal {
  refreshToken: string
  /** The first new tokens to come. Rejects once no answer is awaited any more. */
  answer: Promise<ApiCredentials>
  /** For whoever has no token that holds: asks once more as soon as the answer is late. */
  insist: () => void
}

export function startRenewal(refreshToken: string): Renewal {
  let sentAt = 0
  let next: ReturnType<typeof setTimeout> | undefined
  let send = () => {}
  const answer = new Promise<ApiCredentials>((resolve, reject) => {
    send = () => {
      const isFirst = !sentAt
      sentAt = Date.now()
      next = undefined
      exchange(refreshToken, { isFirst }).then(resolve, (error) => {
        if (!isUnanswered(refreshToken)) reject(error)
      })
    }
  })
  send()
  const stop = () => clearTimeout(next)
  answer.then(stop, stop)
  return { refreshToken, answer, insist: () => void (next ??= setTimeout(send, sentAt + LATE_AFTER - Date.now())) }
}
