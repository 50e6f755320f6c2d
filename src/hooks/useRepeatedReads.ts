import { useQueryClient, type Query, type QueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { getRetryAfter } from '../utils/http'
import { setOutage } from '../utils/queryClient'

const FIRST_PAUSE = 10_000
const LONGEST_PAUSE = 120_000

/**
 * For views that wait for the platform: begins reads that have been given up again, as long as a view needs them. The
 * pauses grow, and are never quite the same: after an outage all phones come back at once.
 */
export function useRepeatedReads(isWaiting = true) {
  const client = useQueryClient()
  useEffect(() => (isWaiting ? repeatReads(client) : undefined), [client, isWaiting])
}

function repeatReads(client: QueryClient) {
  let timer: ReturnType<typeof setTimeout>
  const repeatAfter = (pause: number) => {
    timer = setTimeout(
      () => {
        const isDue = client.getQueryCache().findAll({ type: 'active', predicate: isRested }).length > 0
        if (isDue) setOutage(true)
        void client.refetchQueries({ type: 'active', predicate: isRested }, { cancelRefetch: false })
        repeatAfter(isDue ? Math.min(pause * 2, LONGEST_PAUSE) : pause)
      },
      pause * (0.8 + Math.random() * 0.2),
    )
  }
  repeatAfter(FIRST_PAUSE)
  return () => {
    clearTimeout(timer)
    setOutage(false)
  }
}

/** Reads that are asked for every few seconds anyway never are. */
const isRested = ({ state }: Query) =>
  state.status === 'error' && Date.now() - state.errorUpdatedAt >= Math.max(FIRST_PAUSE, getRetryAfter(state.error))
