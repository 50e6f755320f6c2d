import { isPromise } from '@habitra/utils'

/** Runs an action and tells when it has ended, well or not. A failure, at once or later, stays the caller's. */
export function runToEnd<Result>(action: () => Result, onEnd: () => void): Promise<Awaited<Result>> {
  let result: Result
  try {
    result = action()
  } catch (error) {
    onEnd()
    throw error
  }
  if (isPromise(result)) return (result as Promise<Awaited<Result>>).finally(onEnd)
  onEnd()
  return Promise.resolve(result)
}
