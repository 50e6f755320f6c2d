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
