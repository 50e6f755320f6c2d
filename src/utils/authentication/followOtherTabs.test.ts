import { getDefaultStore } from 'jotai'
import { AuthAtom, type AuthState } from '../../app/store/atoms/authentication'
import { resetBridges } from '../../bridges/fakes'
import { otherTabs } from '../../bridges/otherTabs/fake'
import { restart } from '../../bridges/restart/fake'
import { followOtherTabs } from './followOtherTabs'

const go = (...states: AuthState[]) => states.forEach((state) => getDefaultStore().set(AuthAtom, state))

beforeAll(followOtherTabs)
beforeEach(resetBridges)

test.each<[why: string, states: AuthState[], told: AuthState[]]>([
  ['no start', ['AUTHENTICATED'], []],
  ['a sign-out, once it is done', ['AUTHENTICATED', 'UNAUTHENTICATING', 'UNAUTHENTICATED'], ['UNAUTHENTICATED']],
  ['a sign-in', ['UNAUTHENTICATED', 'AUTHENTICATED'], ['AUTHENTICATED']],
])('the other tabs hear of %s: %j', (_why, states, told) => {
  go('INITIALIZING', ...states)
  expect(otherTabs.state.told).toEqual(told)
})

test.each<[here: AuthState, there: AuthState, restarts: number]>([
  ['AUTHENTICATED', 'UNAUTHENTICATED', 1],
  ['AUTHENTICATED', 'AUTHENTICATED', 1],
  ['UNAUTHENTICATED', 'AUTHENTICATED', 1],
  // Its start ends in a sign-out, too: two tabs would start each other for ever.
  ['UNAUTHENTICATED', 'UNAUTHENTICATED', 0],
])('%s here, %s in another tab', (here, there, restarts) => {
  go(here)
  otherTabs.news.raise(there)
  expect(restart.state.requests).toBe(restarts)
})
