import { useMutationState, type MutationKey } from '@tanstack/react-query'
import { useEffect, useEffectEvent, useRef } from 'react'

/**
 * For a screen to which the resident can come back from the one above it before what was sent there has an answer.
 * Gives how it stands with it, and calls `onDone` when it has succeeded.
 */
export function useMutationAbove(mutationKey: MutationKey, onDone: () => void) {
  const statuses = useMutationState({ filters: { mutationKey }, select: ({ state }) => state.status })
  const status = statuses.at(-1)
  // One that was done before this screen opened isn't its own.
  const wasPending = useRef(false)
  const end = useEffectEvent(onDone)
  useEffect(() => {
    if (status === 'success' && wasPending.current) end()
    wasPending.current = status === 'pending'
  }, [status])
  return status
}
