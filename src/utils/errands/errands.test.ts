/*
 * Plays sign-ins, ended sessions and restarts on fake timers and watches in `shown` what the
 * screens are told. The text of an aim alone picks its rules: 'invitation' is for anybody, 'call'
 * has a short patience, a 'message' has an id, and 'home' gets the defaults. Before each test the
 * first resident is signed in; the helpers then move the auth atom, to which the kept errands
 * react.
 */
import { getDefaultStore } from 'jotai'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { resetBridges } from '../../bridges/fakes'
import { getProfileQueryKey } from '../profile'
import { client } from '../queryClient'
import { forgetErrands, keepErrand, noteResident, prepareRestart } from '.'

const SECOND = 1000
const [ben, ana] = [1, 2]

let shown: string | null | undefined
/**
 * Each call registers a further kind with no errand yet, as a newly started app would, and all of
 * them write to the same `shown`.
 */
const keepLinks = () =>
  keepErrand<string>({
    name: 'link',
    show: (aim) => {
      shown = aim
    },
    isForAnybody: (aim) => aim === 'invitation',
    getPatience: (aim) => (aim === 'call' ? 60 * SECOND : undefined),
    getId: (aim) => (aim.startsWith('message') ? aim : undefined),
  })
const links = keepLinks()

const pass = (seconds: number) => jest.advanceTimersByTimeAsync(seconds * SECOND)

async function signIn(id: number) {
  // The profile must be there before the state changes, because that change sets off the look at
  // whose errand is waiting.
  client.setQueryData(getProfileQueryKey(), { id })
  getDefaultStore().set(AuthAtom, 'AUTHENTICATED')
  // Read before any promise has run, so it is what the screens get while the owner is still being
  // checked.
  const first = shown
  await pass(0)
  // Only errands opened from now on belong to this resident; a waiting one took its owner when it
  // was opened.
  noteResident(id)
  return first
}

async function endSession() {
  getDefaultStore().set(AuthAtom, 'UNAUTHENTICATING')
  await pass(2)
  getDefaultStore().set(AuthAtom, 'UNAUTHENTICATED')
}

beforeEach(async () => {
  jest.useFakeTimers()
  resetBridges()
  // Clears what the last test left in `links`, except an invitation, which stays until the next
  // `open` replaces it.
  forgetErrands()
  await signIn(ben)
})
afterAll(() => client.clear())

// The number is the seconds until the sign-in. 240 is within the usual five minutes and 3600 is
// not; a call has 60 seconds, so 50 passes and 70 doesn't. The other resident comes after 10, in
// time, and is turned away only as somebody else.
test.each([
  ['their own after some minutes', 'home', 240, ben, 'home'],
  ['nothing hours later', 'home', 3600, ben, null],
  ['a visitor who still stands at the door', 'call', 50, ben, 'call'],
  ['no visitor who has left', 'call', 70, ben, null],
  ["nothing of another resident's", 'home', 10, ana, null],
  ['an invitation, whoever they are', 'invitation', 3600, ana, 'invitation'],
])('who signs in finds %s', async (_why, aim, seconds, resident, expected) => {
  await endSession()
  links.open(aim)
  await pass(seconds)
  const first = await signIn(resident)
  // Before it is known who they are.
  expect(first === aim).toBe(aim === 'invitation')
  expect(shown).toBe(expected)
})

// The seconds lie between taking it up and the start of the sign-out: 5 is within the 20 that
// count as just now, 30 is not. In the third case the errand is given back first and then
// forgotten.
test.each([
  ['just as the session ended is found again', 5, endSession, 'home'],
  ['long before is not', 30, endSession, null],
  ['by somebody who then signs out is not', 5, () => endSession().then(forgetErrands), null],
])('what was taken up %s', async (_why, seconds, leave, expected) => {
  links.open('home')
  links.take()
  await pass(seconds)
  await leave()
  expect(shown).toBe(expected)
  await signIn(ben)
  expect(shown).toBe(expected)
})

describe('what the phone names as what has started the app', () => {
  const start = (aim: string) => keepLinks().readLaunch(async () => aim)

  test('is passed over after a restart if it was taken up before, and counts at every other start', async () => {
    links.open('home')
    // The link is still waiting here, so the restarted app must take it up. After `take` below,
    // the same launch is passed over.
    await prepareRestart()
    expect(await start('home')).toBe('home')
    links.take()
    await prepareRestart()
    expect(await start('home')).toBeNull()
    // The note of a restart holds only for a start soon after it.
    await pass(60)
    expect(await start('home')).toBe('home')
  })

  test('is passed over at any start if it is a message that was opened', async () => {
    // The second message replaces the first as the latest errand, yet the ids of both stay noted.
    for (const message of ['message-1', 'message-2']) {
      links.open(message)
      await pass(1)
    }
    expect([await start('message-1'), await start('message-3')]).toEqual([null, 'message-3'])
    links.take()
    await prepareRestart()
    expect([await start('message-2'), await start('message-4')]).toEqual([null, 'message-4'])
  })
})
