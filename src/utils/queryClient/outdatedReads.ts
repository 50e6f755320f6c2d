import type { Query, QueryCache } from '@tanstack/react-query'

/** The records whose answer is on its way and lacks what has happened since they were asked for. */
const outdated = new WeakSet<Query>()
/** The records that have been asked for since their read began: before, it waits for its turn. */
const asked = new WeakSet<Query>()
/** The records that are read though nobody shows them any more, with the time since when. */
const left = new WeakMap<Query, number>()
/** When the running read of a record began, and the milliseconds in which no change begins it anew. */
const begun = new WeakMap<Query, { at: number; patience: number }>()
/** The patience with the read that is about to begin. */
const nextPatience = new WeakMap<Query, number>()

export const noteAsked = (query: Query) => void asked.add(query)
export const noteOutdated = (query: Query) => void outdated.add(query)

/** Milliseconds in which a view that is only drawn anew is back at its record. */
const REDRAWN_WITHIN = 1000

/**
 * Has a record read once more after an answer that is outdated when it comes. That goes for a read that is left, too: it goes
 * on, and whoever looks again gets its answer. A change that the app itself makes meanwhile ends such a read.
 */
export function followReads(cache: QueryCache) {
  cache.subscribe((event) => {
    const { type, query } = event
    const isRead = query.state.fetchStatus !== 'idle'
    if (type === 'observerRemoved' && isRead && !query.getObserversCount()) {
      left.set(query, Date.now())
      // Of a record that is outdated already, the library wouldn't tell the next change.
      query.setState({ isInvalidated: false })
    }
    if (type === 'observerAdded') {
      if (asked.has(query) && Date.now() - (left.get(query) ?? Infinity) > REDRAWN_WITHIN) outdated.add(query)
      left.delete(query)
    }
    if (type !== 'updated') return
    const { action } = event
    if (action.type === 'fetch') {
      asked.delete(query)
      outdated.delete(query)
      begun.set(query, { at: Date.now(), patience: nextPatience.get(query) ?? 0 })
      nextPatience.delete(query)
    }
    if (action.type === 'invalidate' && left.delete(query)) void withdraw(query)
    if (isRead) return
    left.delete(query)
    const duration = Date.now() - (begun.get(query)?.at ?? Infinity)
    begun.delete(query)
    nextPatience.delete(query)
    // Others who follow the cache hear of the answer first.
    if (outdated.delete(query) && action.type === 'success')
      void Promise.resolve().then(() => readAgain(query, duration))
  })
}

/**
 * Whether a change of a record waits for the answer to the running read, after which the record is read once more. Mostly the
 * read had better begin anew: its answer may lack the change, or be lost. But where changes come faster than answers, no
 * answer would ever arrive.
 */
export function waitsForAnswer(query: Query) {
  const read = begun.get(query)
  if (!read) return false
  const duration = Date.now() - read.at
  // The library never begins a record's first read anew.
  const waits = query.state.data === undefined || duration < read.patience
  if (waits) outdated.add(query)
  // How long an answer takes isn't known: each read gets far longer than those that were given up before it.
  else nextPatience.set(query, read.patience + 5 * duration)
  return waits
}

function readAgain(query: Query, duration: number) {
  // Whoever leaves before the answer comes finds the record outdated at the next look.
  query.invalidate()
  const [observer] = query.observers
  if (!observer) return
  nextPatience.set(query, 2 * duration)
  return observer.refetch()
}

async function withdraw(query: Query) {
  await query.cancel({ revert: true })
  query.invalidate()
}
