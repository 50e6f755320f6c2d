/*
 * Checks when `followedUnitAtom` names the unit, which stands here for its device readings being
 * current, and what ends that. Reads go through the app's shared query client, while a fake clock,
 * app state and connectivity supply the events. Importing the connectivity module for its effects
 * alone is part of the setup.
 */
import { notifyManager, QueryObserver } from '@tanstack/react-query'
import { getDefaultStore } from 'jotai'
import { appState } from '../../bridges/appState/fake'
import { connectivity } from '../../bridges/connectivity/fake'
import { getUnitDevicesQueryKey } from '../../utils/devices'
import { client } from '../../utils/queryClient'
import '../../utils/connectivity'
import { doubtReadings, followedUnitAtom } from './followedUnit'

const UNIT = 7
const queryKey = getUnitDevicesQueryKey(UNIT)

beforeEach(() => jest.useFakeTimers())
// The client outlives a single test, so its cache is emptied after each.
afterEach(() => client.clear())

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * 1000)
const areReadingsCurrent = () => getDefaultStore().get(followedUnitAtom) === UNIT
const hanging = new Promise<never>(() => {})

async function read(answer: Promise<unknown> = Promise.resolve([])) {
  // Cancelling aborts the signal and so rejects the race; otherwise a hanging answer could never
  // be broken off.
  const queryFn = ({ signal }: { signal: AbortSignal }) =>
    Promise.race([answer, new Promise((_, reject) => signal.addEventListener('abort', reject))])
  // Not awaited, because a hanging read would block the test. Failures are expected here, and
  // passing zero seconds lets an answer that is ready arrive.
  client.fetchQuery({ queryKey, queryFn, staleTime: 0 }).catch(() => undefined)
  await pass(0)
}

test.each<[string, () => unknown]>([
  ['a read has hung for five seconds', () => read(hanging).then(() => pass(5))],
  [
    'one after the other was broken off in that time',
    async () => {
      // Neither read hangs for five seconds by itself: three seconds of the first and two of the
      // second add up.
      await read(hanging)
      await pass(3)
      await client.cancelQueries({ queryKey })
      await read(hanging)
      await pass(2)
    },
  ],
  ['a read has failed twice', () => read(Promise.reject(new Error('500'))).then(() => pass(2))],
  [
    'residents are told that they are offline',
    async () => {
      connectivity.changes.raise(false)
      await pass(5)
    },
  ],
  ['the app comes back, having heard nothing', () => appState.changes.raise('active')],
  ['nothing is left of them', () => client.clear()],
  [
    'a command has brought no outcome where answers take long',
    async () => {
      await read(hanging)
      // One doubt leaves the readings current. The second, two seconds later with the read still
      // hanging, ends that.
      doubtReadings(UNIT)
      expect(areReadingsCurrent()).toBe(true)
      await pass(2)
      doubtReadings(UNIT)
    },
  ],
])('readings are no longer current once %s', async (_when, happen) => {
  await read()
  // A quiet minute after a good read changes nothing, so what follows is the work of the event in
  // the row.
  await pass(60)
  expect(areReadingsCurrent()).toBe(true)
  await happen()
  expect(areReadingsCurrent()).toBe(false)

  // Ends a read that may still hang, so that the next one starts afresh and can make the readings
  // current again.
  await client.cancelQueries({ queryKey })
  await read()
  expect(areReadingsCurrent()).toBe(true)
  // Connectivity is shared between the rows, so the one that went offline must not leave the
  // others so.
  connectivity.changes.raise(true)
  await pass(5)
})

test('on a slow network they stay current from one read to the next, and a read that hangs still tells', async () => {
  const readSlowly = () => read(new Promise((resolve) => setTimeout(resolve, 7000, [])))
  await readSlowly()
  await pass(17)
  await readSlowly()
  // The second answer is due after 7 seconds. At 6.9 it is still out, longer than the five that
  // end it in the table, yet after a slow first read the readings stay current.
  await pass(6.9)
  expect(areReadingsCurrent()).toBe(true)
  await pass(10)
  await read(hanging)
  await pass(10)
  expect(areReadingsCurrent()).toBe(false)
})

test('screens hear of new readings before they hear that readings are current again', async () => {
  await read()
  // Makes the readings doubtful first, so that the read below has something to restore.
  appState.changes.raise('active')
  const heard: string[] = []
  const hear = (what: string) => () => void heard.push(what)
  const leave = [
    new QueryObserver(client, { queryKey, enabled: false }).subscribe(notifyManager.batchCalls(hear('readings'))),
    getDefaultStore().sub(followedUnitAtom, hear('current')),
  ]
  await read(Promise.resolve(['unlocked']))
  // Only the last two notices count. The other order would let a screen take old readings for
  // current ones.
  expect(heard.slice(-2)).toEqual(['readings', 'current'])
  leave.forEach((end) => end())
})
