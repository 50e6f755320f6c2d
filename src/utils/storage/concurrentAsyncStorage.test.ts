/*
 * Checks how the store batches changes, recovers from failed reads and writes, and validates what
 * it finds, and how the hook shows a change early. Most of the write tests use holdWrites, which
 * leaves a write hanging so that more changes can arrive meanwhile. The order matters there: start
 * an update, wait with next until its write has begun, queue further changes, then end the write.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native'
import { number, object } from 'yup'
import { resetBridges } from '../../bridges/fakes'
import { keyValueStore } from '../../bridges/keyValueStore/fake'
import { clearStores, concurrentAsyncStorage, useConcurrentAsyncStorage } from './concurrentAsyncStorage'

const schema = object({ count: number().required(), step: number().default(1) })
const openStore = () => concurrentAsyncStorage({ key: 'counter', schema, default: { count: 0, step: 1 } })
const add = (amount: number) => (old: { count: number; step: number }) => ({ ...old, count: old.count + amount })
const double = (old: { count: number; step: number }) => ({ ...old, count: old.count * 2 })

/** Holds back every write until the test lets it end, well or badly. */
function holdWrites() {
  const writes: { text: string; end: (error?: Error) => Promise<void> }[] = []
  jest.spyOn(keyValueStore, 'setItem').mockImplementation(
    (key, text) =>
      new Promise<void>((resolve, reject) => {
        // An ended write either rejects and leaves the stored entry untouched, or puts its text in
        // and resolves, as a phone would.
        const end = async (error?: Error) => {
          if (error) return reject(error)
          keyValueStore.state.entries.set(key, text)
          resolve()
        }
        writes.push({ text, end })
      }),
  )
  // Waits until the write with this index has started, so next(1) needs two writes; ending one
  // earlier would hit an empty slot.
  return { writes, next: (index: number) => waitFor(() => expect(writes).toHaveLength(index + 1)) }
}

// Stores live in a module-wide map by key, and these tests share the key "counter". Without
// clearing, a value committed in one test would be the starting point of the next.
beforeEach(() => {
  resetBridges()
  clearStores()
})
afterEach(() => jest.restoreAllMocks())

test('changes made during a write go together into the next one, in their order', async () => {
  const { writes, next } = holdWrites()
  const store = openStore()
  const first = store.update(add(1))
  await next(0)
  // Queued while the first write hangs, these three wait for the second: (1 + 2) * 2 + 1 = 7.
  // Another order would give another number.
  const others = [store.update(add(2)), store.update(double), store.update(add(1))]
  await writes[0]?.end()
  await next(1)
  await writes[1]?.end()
  // The first caller gets 7 as well, not 1, because all four await the same batch, which ends with
  // the value stored last.
  expect((await Promise.all([first, ...others])).map(({ count }) => count)).toEqual([7, 7, 7, 7])
  expect(writes.map(({ text }) => JSON.parse(text).count)).toEqual([1, 7])
})

test('after a failed write what was stored counts, and only the change that was lost fails', async () => {
  const { writes, next } = holdWrites()
  const store = openStore()
  const stored = store.update(add(1))
  await next(0)
  const lost = store.update(add(10))
  await writes[0]?.end()
  await next(1)
  // Nothing is queued behind this write of 11, so the whole batch rejects. The first update is
  // already marked as stored and resolves with the committed 1; only the second passes the error
  // on.
  await writes[1]?.end(new Error('disk full'))
  await expect(stored).resolves.toMatchObject({ count: 1 })
  await expect(lost).rejects.toThrow('disk full')
  await expect(store.get()).resolves.toMatchObject({ count: 1 })
})

test('the change of a failed write is carried by the next one', async () => {
  const { writes, next } = holdWrites()
  const store = openStore()
  const first = store.update(add(1))
  await next(0)
  const second = store.update(add(10))
  // With a change already waiting, the failure is swallowed and the loop goes on from the unsaved
  // 1, so the second write holds 1 + 10 = 11 and fulfils both updates.
  await writes[0]?.end(new Error('busy'))
  await next(1)
  await writes[1]?.end()
  expect(await Promise.all([first, second])).toMatchObject([{ count: 11 }, { count: 11 }])
})

test('nothing is written over a value that could not be read', async () => {
  keyValueStore.state.entries.set('counter', '{"count":5}')
  const store = openStore()
  keyValueStore.state.failure = new Error('locked')
  // get hides the failed read behind the default, whereas update needs the real value and rejects.
  await expect(store.get()).resolves.toMatchObject({ count: 0 })
  await expect(store.update(add(1))).rejects.toThrow('locked')
  keyValueStore.state.failure = undefined
  // The failed read was not remembered, so this update reads the 5 and makes it 6. Starting from
  // the default would have given 1 and lost the entry.
  await expect(store.update(add(1))).resolves.toEqual({ count: 6, step: 1 })
})

test.each([
  ['is not JSON', '{"count":'],
  ['breaks the schema', '{"count":"5"}'],
])('an entry that %s counts as absent', async (_why, text) => {
  const warn = jest.spyOn(console, 'warn').mockImplementation()
  keyValueStore.state.entries.set('counter', text)
  await expect(openStore().get()).resolves.toEqual({ count: 0, step: 1 })
  expect(warn.mock.lastCall?.[0]).toBe('Failed to validate data retrieved from AsyncStorage for key counter:')
})

test('an entry stays what it is when the script that checks it comes late', async () => {
  jest.useFakeTimers()
  keyValueStore.state.entries.set('counter', '{"count":5}')
  // The first load of the schema fails and the second succeeds. Falling back to the default after
  // the first would hide the stored 5.
  const load = jest.fn(async () => schema).mockRejectedValueOnce(new Error('offline'))
  const value = concurrentAsyncStorage({ key: 'counter', schema: load, default: { count: 0, step: 1 } }).get()
  await jest.advanceTimersByTimeAsync(5000)
  await expect(value).resolves.toEqual({ count: 5, step: 1 })
})

test('fields that the schema does not name are dropped, missing ones take their default', async () => {
  keyValueStore.state.entries.set('counter', '{"count":5,"old":true}')
  await expect(openStore().get()).resolves.toEqual({ count: 5, step: 1 })
})

test('a view shows its change before it is stored, and takes it back when it could not be', async () => {
  const store = openStore()
  const { result } = renderHook(() => useConcurrentAsyncStorage(store))
  await waitFor(() => expect(result.current[0]).toMatchObject({ count: 0 }))

  // Installed only after the first read has been shown, as the hook's update waits for that read
  // before it changes the view.
  const { writes, next } = holdWrites()
  let update = Promise.resolve<unknown>(undefined)
  await act(async () => {
    // The rejection is caught at once and kept as its message, so it can't surface as unhandled
    // before the test looks at it.
    update = result.current[1](add(3)).catch((error: Error) => error.message)
  })
  await next(0)
  expect(result.current[0]).toMatchObject({ count: 3 })
  await act(async () => writes[0]?.end(new Error('disk full')))
  expect(await update).toBe('disk full')
  await waitFor(() => expect(result.current[0]).toMatchObject({ count: 0 }))
})
