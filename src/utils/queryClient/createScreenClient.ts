import { QueryClient, type Query } from '@tanstack/react-query'
import { FRESH_FOR, wasJustRead } from './freshness'
import { bringForward } from './inTurn'

/**
 * The app's cache for one screen, which tells by it what the screen shows: whatever is older than its `staleTime` is read
 * again each time the screen comes to the front, and what was read just before, once it is as old. For a return to the
 * app, or to the network, screens in front alone read.
 */
export function createScreenClient(app: QueryClient) {
  const cache = app.getQueryCache()
  const client = new QueryClient({ queryCache: cache, mutationCache: app.getMutationCache() })
  let isInFront = false
  const isShown = () => isInFront
  // The app's own settings may change, so they are asked for each time.
  client.defaultMutationOptions = (options) => app.defaultMutationOptions(options)
  client.defaultQueryOptions = (options) =>
    app.defaultQueryOptions({ refetchOnWindowFocus: isShown, refetchOnReconnect: isShown, ...options })

  const getOwn = ({ observers }: Query) => observers.filter(({ options }) => options.refetchOnWindowFocus === isShown)
  const readAgain = (queries: readonly Query[]) => {
    bringForward(queries.filter((query) => getOwn(query).length > 0))
    for (const query of queries) {
      const observer = getOwn(query).find((observer) => observer.shouldFetchOnWindowFocus())
      void observer?.refetch({ cancelRefetch: false })
    }
  }

  /** Returns what ends it. */
  const comeToFront = () => {
    isInFront = true
    readAgain(cache.getAll())
    const openedAt = Date.now()
    const readJustBefore = (query: Query) => wasJustRead(query, openedAt)
    const timer = setTimeout(() => readAgain(cache.findAll({ predicate: readJustBefore })), FRESH_FOR)
    return () => {
      isInFront = false
      clearTimeout(timer)
    }
  }
  return { client, comeToFront }
}
