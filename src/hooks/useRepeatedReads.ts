import { useQueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'

const INTERVAL = 10_000

/** For views that wait for the platform: restarts reads that have been given up, as long as a view needs them. */
export function useRepeatedReads(isWaiting = true) {
  const client = useQueryClient()
  useEffect(() => {
    if (!isWaiting) return
    const timer = setInterval(() => {
      void client.refetchQueries(
        { type: 'active', predicate: ({ state }) => state.status === 'error' },
        { cancelRefetch: false },
      )
    }, INTERVAL)
    return () => clearInterval(timer)
  }, [client, isWaiting])
}
