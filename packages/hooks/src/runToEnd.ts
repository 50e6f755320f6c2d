/** Runs an action and tells when it has ended, well or not. A failure, at once or later, stays the caller's. */
export function runToEnd<Result>(action: () => Result, onEnd: () => void): Promise<Awaited<Result>> {
  let result: Result
  try {
    result = action()
  } catch (error) {
    onEnd()
    throw error
  }
  return Promise.resolve(result).finally(onEnd)
}
