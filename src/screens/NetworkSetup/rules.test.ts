/*
 * Pins the verdicts of the set-up rules in tables, one row a case: the input, then the verdict
 * expected. Several rows sit right on a limit, so turning a > into >= in the rules breaks them.
 */
import { AxiosError } from 'axios'
import { getSignalClass, judgeConnection, judgeHub, judgeScan } from './rules'

/**
 * The rules look at nothing but the status, so the response holds just that, and "as never" quiets
 * the type check.
 */
const failure = (status: number) => new AxiosError('', '', undefined, undefined, { status } as never)
const networks = [{ ssid: 'Juniper' }]

test.each([
  ['still searching', { data: { running: true, networks } }, false, 'running'],
  ['the search is over', { data: { running: false, networks } }, false, 'found'],
  ['nothing found', { data: { running: false } }, false, 'unclear'],
  ['nothing found twice', { data: { running: false } }, true, 'failed'],
  ['a read that failed', { error: failure(404) }, false, 'unclear'],
  ['the search itself has failed', { error: failure(500) }, false, 'failed'],
])('a search: %s', (_why, read, wasUnclear, verdict) => expect(judgeScan(read, wasUnclear)).toBe(verdict))

// Ten missed reads are still put up with, eleven are too many. A 500 fails at once, with no misses
// needed.
test.each([
  ['still trying', { data: { status: 'pending' } }, 10, 'running'],
  ['in capitals', { data: { status: 'FAILED' } }, 0, 'failed'],
  ['joined', { data: { status: 'Successful' } }, 10, 'successful'],
  ['a read that failed', { error: failure(404) }, 10, 'missed'],
  ['too many of them', { error: failure(404) }, 11, 'failed'],
  ['the try itself has failed', { error: failure(500) }, 0, 'failed'],
])('a connection: %s', (_why, read, missed, verdict) => expect(judgeConnection(read, missed)).toBe(verdict))

test.each([
  ['on another network', { connection_info: 'Corner Cafe' }, 30, 'running'],
  ['not heard of there', { online: false }, 30, 'running'],
  ['there', {}, 31, 'successful'],
  ['still elsewhere after a minute', { connection: 'mobile' }, 31, 'failed'],
])('a hub that may have been told to join: %s', (_why, changes, looks, verdict) => {
  // This hub is online on the wanted network, and a row changes at most one thing about it.
  // Success is checked before the limit, so the unchanged hub still succeeds at look 31.
  const hub = { id: 1, unit_id: 2, model: 'tavro', connection: 'wifi', connection_info: 'Juniper', online: true }
  expect(judgeHub({ ...hub, ...changes }, 'Juniper', looks)).toBe(verdict)
})

// parseInt cuts -59.9 to -59, which is above -60, and reads -89 out of "-89 dBm". undefined
// becomes NaN, for which both comparisons are false, so it ends as low.
test.each([
  [-59.9, 'high'],
  [-60, 'medium'],
  ['-89 dBm', 'medium'],
  [-90, 'low'],
  [undefined, 'low'],
])('a signal of %s is %s', (signal, expected) => expect(getSignalClass({ signal })).toBe(expected))
