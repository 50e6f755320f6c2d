import { QueryClient } from '@tanstack/react-query'

/**
 * The app's cache for one screen, which tells by it what the screen shows: whatever is older than its `staleTime` is read
 * again each time the screen comes to the front. For a return to the app, or to the network, screens in front alone read.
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

  const setInFront = (next: boolean) => {
    isInFront = next
    for (const { observers } of cache.getAll()) {
      const own = observers.filter(({ options }) => options.refetchOnWindowFocus === isShown)
      void own.find((observer) => observer.shouldFetchOnWindowFocus())?.refetch({ cancelRefetch: false })
    }
  }
  return { client, setInFront }
}
