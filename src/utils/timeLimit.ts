/** Rejects when the answer takes longer. The operation itself goes on. */
export function within<Result>(
  milliseconds: number,
  answer: Promise<Result>,
  createError = () => new Error(`No answer within ${milliseconds} ms`),
) {
  return new Promise<Result>((resolve, reject) => {
    const timer = setTimeout(() => reject(createError()), milliseconds)
    answer.then(resolve, reject).finally(() => clearTimeout(timer))
  })
}

/** Milliseconds for what is read before or after a save: the resident waits for it. */
export const REREAD_LIMIT = 10_000

/** What a save can also do without: nothing when it fails or takes too long. */
export const briefly = <Result>(answer: Promise<Result>) =>
  within(REREAD_LIMIT, answer).catch((): undefined => undefined)
