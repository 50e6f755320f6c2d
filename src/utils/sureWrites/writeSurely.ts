import { wait } from '@habitra/utils'
import { isAxiosError, isCancel } from 'axios'
import { isConnected } from '../connectivity'
import { isKeptBack, isRefused, isUnanswered } from '../http'
import { common } from '../strings'
import { briefly, REREAD_LIMIT, within } from '../timeLimit'

/** Nobody could tell whether the platform has done what it was asked. */
export class UnclearError extends Error {
  name = 'UnclearError'
}

export const isUnclear = (error: unknown) => error instanceof UnclearError

/** What the resident is told of a write that didn't succeed: `failed`, unless it may have been carried out all the same. */
export const describeOutcome = (error: unknown, failed: string) =>
  isUnclear(error) ? common.localeStrings.unclear_outcome : failed

/** Milliseconds for which a write waits for the network, to hear what has become of it. */
const LONGEST_OUTAGE = 60_000

export interface Write<Item, Reply> {
  write: () => Promise<Reply>
  /** Gives the record once it shows what was written. Absent where nobody can tell. */
  read?: () => Promise<Item | undefined>
  /** Every further try is refused, also after one from another phone. */
  isDoneOnce?: boolean
}

/** When no clear answer comes, the record tells what has become of the write. */
export async function writeSurely<Item, Reply>({
  write,
  read,
  isDoneOnce = false,
}: Write<Item, Reply>): Promise<Item | Reply> {
  const isOnline = isConnected() !== false
  try {
    return await write()
  } catch (error) {
    // What was never sent has failed for certain.
    if (!isOnline || !wasSent(error) || (isRefused(error) && !isDoneOnce)) throw error
    const written = isUnanswered(error) ? await readUntilClear(read) : read && (await briefly(read()))
    if (written !== undefined) return written
    throw error
  }
}

/** Anything else, such as the end of the session, has kept the app itself from sending it. */
const wasSent = (error: unknown) => isAxiosError(error) && !isCancel(error) && !isKeptBack(error)

/** The platform may still be at it, and a line that has lost an answer may be gone for a while. */
async function readUntilClear<Item>(read: (() => Promise<Item | undefined>) | undefined) {
  if (!read) throw new UnclearError('The answer got lost')
  const outageEnd = Date.now() + LONGEST_OUTAGE
  let end = Date.now() + REREAD_LIMIT
  for (;;) {
    while (isConnected() === false && Date.now() < outageEnd) {
      await wait(500)
      end = Date.now() + REREAD_LIMIT
    }
    const { written, failure } = await within(REREAD_LIMIT, readPastSilence(read)).then(
      (written) => ({ written, failure: undefined }),
      (failure: unknown) => ({ written: undefined, failure }),
    )
    if (written !== undefined) return written
    if (Date.now() >= end || (failure && (isRefused(failure) || !wasSent(failure)))) {
      if (failure) throw new UnclearError(`The answer got lost, and then: ${failure}`)
      return undefined
    }
    await wait(1000)
  }
}

/** What hangs may be lost with the line that it was sent on: halfway to the limit the record is asked for once more. */
async function readPastSilence<Answer>(read: () => Promise<Answer>) {
  const first = read()
  const isOver = first.then(
    () => true,
    () => true,
  )
  return (await Promise.race([isOver, wait(REREAD_LIMIT / 2)])) ? first : Promise.race([first, read()])
}

/**
 * For what has to be known before more is sent, such as what has become of an earlier try. A line that is gone for a moment
 * makes no difference; without an answer it stays unclear.
 */
export async function readSurely<Item>(read: () => Promise<Item>) {
  const answer = await readUntilClear(async () => ({ held: await read() }))
  return answer?.held
}
