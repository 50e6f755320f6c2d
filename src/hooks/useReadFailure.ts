import { useEffect } from 'react'

const told = new WeakSet<Error>()

/** Tells of a read that has failed for good, once however many views read the same. */
export function useReadFailure(error: Error | null, tell: (error: Error) => void) {
  useEffect(() => {
    if (!error || told.has(error)) return
    told.add(error)
    tell(error)
  }, [error, tell])
}
