import { useEffect, useRef } from 'react'

const told = new WeakSet<Error>()

/**
 * Calls `tell` when a read has failed for good, once however many views share that read. Its result withdraws the
 * message, which is no longer true when the read succeeds after all. Without a result the last message goes on.
 */
export function useReadFailure(error: Error | null, tell: (error: Error) => (() => void) | undefined) {
  const withdraw = useRef<() => void>(undefined)
  useEffect(() => {
    if (!error) withdraw.current?.()
    if (!error || told.has(error)) return
    told.add(error)
    withdraw.current = tell(error) ?? withdraw.current
  }, [error, tell])
}
