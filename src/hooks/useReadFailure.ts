import { useEffect, useRef } from 'react'

/** Each failure that has been told, with what withdraws the message. */
const told = new WeakMap<Error, (() => void) | undefined>()

/**
 * Calls `tell` when a read has failed for good, once however many views share that read. Its result withdraws the
 * message, which is no longer true when the read succeeds after all. Without a result the last message goes on.
 */
export function useReadFailure(error: Error | null, tell: (error: Error) => (() => void) | undefined) {
  const withdraw = useRef<() => void>(undefined)
  useEffect(() => {
    if (!error) {
      withdraw.current?.()
      return
    }
    if (!told.has(error)) told.set(error, tell(error))
    // The view that has told it may be gone, or not be drawn, when the read succeeds.
    withdraw.current = told.get(error) ?? withdraw.current
  }, [error, tell])
}
