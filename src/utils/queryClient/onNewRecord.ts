import { notifyManager } from '@tanstack/react-query'
import { client } from './client'

/** Calls back once, after any record in the cache has been replaced by another; returns what ends the wait. */
export function onNewRecord(callback: () => void) {
  const cache = client.getQueryCache()
  const known = new Map(cache.getAll().map(({ queryHash, state }) => [queryHash, state.data]))
  const stop = cache.subscribe(({ type, query }) => {
    if (type !== 'updated' || query.state.data === known.get(query.queryHash)) return
    stop()
    // After the views that read the record have got it.
    notifyManager.schedule(callback)
  })
  return stop
}
