import { isAxiosError, isCancel } from 'axios'
import { isRefused } from './failures'

/** Milliseconds that a read is given for its answer. */
const SHORTEST = 10_000
const LONGEST = 40_000

/** Milliseconds after which a failed read is forgotten. */
const FORGOTTEN_AFTER = 6000

/** By address, for reads that have been tried before. */
const limits = new Map<string, number>()

/** Signs that the line is alive: reads that the platform has answered, be it with a refusal, and messages of the socket. */
let answers = 0

let failures = 0
let failuresCountedAt = 0

/** How many reads have failed since the platform last answered one, without those from a while ago. */
export function countFailures() {
  const now = Date.now()
  // A phone's clock may also be put back.
  const elapsed = Math.abs(now - failuresCountedAt)
  failuresCountedAt = now
  failures = Math.max(0, failures - elapsed / FORGOTTEN_AFTER)
  return failures
}

/**
 * Reads with a time limit that suits the address: twice what the last read of it took. While the platform answers nothing
 * at all the line is dead, and the limit stays: a new read gets through as soon as the line is back, the old one doesn't.
 */
export async function readPatiently<Reply>(address: string, read: (limit: number) => Promise<Reply>) {
  const answersBefore = answers
  const begunAt = Date.now()
  let isGivenUp = false
  try {
    const reply = await read(limits.get(address) ?? SHORTEST)
    countAnswer()
    return reply
  } catch (error) {
    isGivenUp = isCancel(error)
    if (isRefused(error)) countAnswer()
    else if (isAxiosError(error) && !isGivenUp) failures = countFailures() + 1
    throw error
  } finally {
    // Before the first answer nobody knows whether the line is dead or slow.
    const isLineAlive = answers > answersBefore || answers === 0
    const twice = 2 * (Date.now() - begunAt)
    if (isLineAlive && !isGivenUp) limits.set(address, Math.min(Math.max(twice, SHORTEST), LONGEST))
  }
}

function countAnswer() {
  noteSignOfLife()
  failures = 0
}

/** The failures stay: reads may all fail while the socket is alive, and would then come in numbers. */
export const noteSignOfLife = () => void (answers += 1)
