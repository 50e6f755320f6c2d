import { useEffect } from 'react'

const told = new WeakSet<Error>()

/** Calls `tell` when a read has failed for good, once however many views share that read. */
export function useReadFailure(error: Error | null, tell: (error: Error) => void) {
  useEffect(() => {
    if (!error || told.has(error)) return
    told.add(error)
    tell(error)
  }, [error, tell])
}
