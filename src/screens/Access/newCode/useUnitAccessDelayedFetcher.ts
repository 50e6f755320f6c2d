import { useEffect, useState } from 'react'
import { useUnitAccessQuery } from '../../../hooks/unitAccess'
import { useAppState } from '../../../utils/startUp'
import type { UnitAccess } from '../../../utils/unitAccess'

/** The lock gets a while for itself; then the access is read again and again. */
export type CheckingState = 'Delaying' | 'Waiting' | 'Success' | 'Failed'

const INTERVAL = 2000
const DELAY = 3000
const TIMEOUT = 17_000

/** Follows who can open the doors until a change has arrived there, or hasn't for too long. */
export function useUnitAccessDelayedFetcher(hasArrived: (access: UnitAccess) => boolean) {
  const [stage, setStage] = useState<CheckingState>('Delaying')
  /** Undefined while the change is being asked for once more. */
  const [askedAt, setAskedAt] = useState<number | undefined>(Date.now)
  const { data } = useUnitAccessQuery({ refetchInterval: stage === 'Waiting' && INTERVAL })
  if (stage === 'Waiting' && data && hasArrived(data)) setStage('Success')

  // While the resident is away nothing is read: the wait begins anew with the return, or it would have failed unseen.
  const isAway = useAppState() === 'background'
  useEffect(() => {
    if (isAway || askedAt === undefined) return undefined
    const delay = setTimeout(() => setStage((current) => (current === 'Delaying' ? 'Waiting' : current)), DELAY)
    const timeout = setTimeout(() => setStage((current) => (current === 'Waiting' ? 'Failed' : current)), TIMEOUT)
    return () => {
      clearTimeout(delay)
      clearTimeout(timeout)
    }
  }, [askedAt, isAway])

  /** Asks for the change once more, and follows it from the answer on. */
  const retry = async (request: () => Promise<unknown>) => {
    setStage('Delaying')
    setAskedAt(undefined)
    try {
      await request()
    } catch {
      setStage('Failed') // The request has told the resident why.
      return
    }
    setAskedAt(Date.now())
  }
  return { access: data, stage, retry }
}
