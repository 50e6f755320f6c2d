import type { Query, QueryCache } from '@tanstack/react-query'

/** The records whose answer is on its way. */
const asked = new Set<Query>()
/** Those of them that nobody shows any more, with the time since when. */
const left = new Map<Query, number>()
/** Those of them that are shown again. */
const rejoined = new Set<Query>()

/** Milliseconds in which a view that is only drawn anew is back at its record. */
const REDRAWN_WITHIN = 1000

/**
 * A read that is left goes on, and whoever looks again gets its answer. Whatever has happened since it was asked for is missing
 * there, so that the record is then read once more.
 */
export function readRejoined(cache: QueryCache) {
  cache.subscribe((event) => {
    const { type, query } = event
    if (type === 'observerRemoved' && asked.has(query) && !query.getObserversCount()) left.set(query, Date.now())
    if (type === 'observerAdded') {
      if (Date.now() - (left.get(query) ?? Infinity) > REDRAWN_WITHIN) rejoined.add(query)
      left.delete(query)
    }
    if (type === 'removed' || (type === 'updated' && query.state.fetchStatus === 'idle')) {
      left.delete(query)
      if (rejoined.delete(query) && type === 'updated' && event.action.type === 'success') void readAgain(query)
    }
  })
}

async function readAgain(query: Query) {
  await query.promise // Until then the library takes the read for one that goes on.
  await query.observers[0]?.refetch()
}

/** Reads a record in a way that `readRejoined` can follow. */
export async function followed<Answer>(query: Query, read: () => Answer | Promise<Answer>) {
  asked.add(query)
  try {
    return await read()
  } finally {
    asked.delete(query)
  }
}
