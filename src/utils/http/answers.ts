import { AxiosError } from 'axios'

/**
 * What a write has to be answered with: it makes of the reply what the caller gets. Anything else counts as a lost reply,
 * since a hotel's log-in page, too, answers every address with a success, and the platform may have done what it was asked.
 */
export type Answer<Reply> = (reply: unknown) => Reply

/** For a write whose status says it all. The platform may send a word along, but no page. */
export const anyAnswer: Answer<void> = (reply) => {
  if (typeof reply === 'string' && reply.trimStart().startsWith('<')) throw createUnreadableError()
}

/** For a write that is answered with a record, which `isComplete` knows by what callers can't do without. */
export const answerWith =
  <Reply extends object>(isComplete: (reply: Partial<Reply>) => boolean): Answer<Reply> =>
  (reply) => {
    if (typeof reply === 'object' && reply !== null && isComplete(reply)) return reply as Reply
    throw createUnreadableError()
  }

const createUnreadableError = () => new AxiosError('The reply cannot be read', AxiosError.ERR_BAD_RESPONSE)
