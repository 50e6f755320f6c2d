import type { Query, QueryCache } from '@tanstack/react-query'

/** The records that are read though nobody shows them any more, with the time since when. */
const left = new WeakMap<Query, number>()
/** Those of them that are shown again, while an answer is on its way. */
const rejoined = new WeakSet<Query>()
/** The records that have been asked for since their read began: before, it waits for its turn. */
const asked = new WeakSet<Query>()

export const noteAsked = (query: Query) => void asked.add(query)

/** Milliseconds in which a view that is only drawn anew is back at its record. */
const REDRAWN_WITHIN = 1000

/**
 * A read that is left goes on, and whoever looks again gets its answer. What has happened since the record was asked for is
 * missing there, so that the record is then read once more. A change that the app itself makes meanwhile ends the read.
 */
export function followLeftReads(cache: QueryCache) {
  cache.subscribe((event) => {
    const { type, query } = event
    const isRead = query.state.fetchStatus !== 'idle'
    if (type === 'observerRemoved' && isRead && !query.getObserversCount()) {
      left.set(query, Date.now())
      // Of a record that is outdated already, the library wouldn't tell the next change.
      query.setState({ isInvalidated: false })
    }
    if (type === 'observerAdded') {
      if (asked.has(query) && Date.now() - (left.get(query) ?? Infinity) > REDRAWN_WITHIN) rejoined.add(query)
      left.delete(query)
    }
    if (type !== 'updated') return
    const { action } = event
    if (action.type === 'fetch') asked.delete(query)
    if (action.type === 'invalidate' && left.delete(query)) void withdraw(query)
    if (isRead) return
    left.delete(query)
    // Others who follow the cache hear of the answer first.
    if (rejoined.delete(query) && action.type === 'success') void Promise.resolve().then(() => readAgain(query))
  })
}

const readAgain = (query: Query) => query.observers[0]?.refetch()

async function withdraw(query: Query) {
  await query.cancel({ revert: true })
  query.invalidate()
}
