import { useQueryClient, type Query, type QueryClient } from '@tanstack/react-query'
import { useEffect } from 'react'
import { getRetryAfter } from '../utils/http'

const FIRST_PAUSE = 10_000
const LONGEST_PAUSE = 120_000
/** The resident reads that the app keeps trying: a platform that asks for more gets no more than this. */
const LONGEST_REST = 60_000

/**
 * For views that wait for the platform: begins reads that have been given up again, as long as a view needs them. The
 * pauses grow, and are never quite the same: after an outage all phones come back at once.
 */
export function useRepeatedReads(isWaiting = true) {
  const client = useQueryClient()
  useEffect(() => (isWaiting ? repeatReads(client) : undefined), [client, isWaiting])
}

function repeatReads(client: QueryClient) {
  const cache = client.getQueryCache()
  const failed = new Set(cache.findAll({ predicate: hasFailed }))
  let timer: ReturnType<typeof setTimeout>

  const repeatAfter = (pause: number) => {
    clearTimeout(timer)
    timer = setTimeout(
      () => {
        const due = cache.findAll({ type: 'active', predicate: isRested })
        due.forEach(readOnce)
        repeatAfter(due.length > 0 ? Math.min(pause * 2, LONGEST_PAUSE) : pause)
      },
      pause * (0.8 + Math.random() * 0.2),
    )
  }
  repeatAfter(FIRST_PAUSE)

  // The first read that succeeds again, mostly that of the devices, tells that the others will, too.
  const unsubscribe = cache.subscribe((event) => {
    if (event.type !== 'updated') return
    if (event.action.type === 'error') failed.add(event.query)
    if (event.action.type !== 'success' || !failed.delete(event.query)) return
    cache.findAll({ type: 'active', predicate: hasFailed }).forEach(readOnce)
    repeatAfter(FIRST_PAUSE)
  })

  return () => {
    clearTimeout(timer)
    unsubscribe()
  }
}

/** Without further tries: the next repetition is one. */
function readOnce(query: Query) {
  const { options } = query
  query.fetch({ ...options, retry: false }).catch(() => undefined) // The query tells of its failure.
  query.setOptions(options)
}

const hasFailed = ({ state }: Query) => state.status === 'error'

/** Reads that are asked for every few seconds anyway never are. */
const isRested = (query: Query) =>
  hasFailed(query) && Date.now() - query.state.errorUpdatedAt >= getRest(query.state.error)

const getRest = (error: unknown) => Math.min(Math.max(FIRST_PAUSE, getRetryAfter(error)), LONGEST_REST)
