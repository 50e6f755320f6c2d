import { getDefaultStore } from 'jotai'
import { currentCode, residents, units } from '../../../local-platform'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { emitter, getTfaEnabled, setHideTfaDialog, showTfaDialog } from '../../utils/socket'
import '../../utils/socket/testSocket'
import { enterHome } from '../../utils/testHome'
import { activateTFA, deactivateTFA, getTfaRecoveryCodes, getTfaSecret, joinTfaChannel } from './twoFactor'

beforeAll(async () => {
  await enterHome(residents.ana)
})
afterAll(() => emitter.emit('destroy'))

test('two-factor authentication goes on and off over one connection', async () => {
  expect(await joinTfaChannel()).toBe('unanswered')
  emitter.emit('init', { unitId: units.everything })
  expect(await joinTfaChannel()).toBe('accepted')
  const code = currentCode(getTfaSecret())

  expect(await activateTFA('000000')).toBe('refused')
  expect([await getTfaEnabled(), await showTfaDialog()]).toEqual([false, true])
  expect(await activateTFA(code)).toBe('accepted')
  expect([await getTfaEnabled(), await showTfaDialog()]).toEqual([true, false])
  expect(getTfaRecoveryCodes()).toHaveLength(10)

  expect(await deactivateTFA(code)).toBe('accepted')
  expect(await getTfaEnabled()).toBe(false)
  await setHideTfaDialog()
  expect(await showTfaDialog()).toBe(false)
})

test('the late refusal of one code is not taken for the answer to the next', async () => {
  const codes = ['000000', currentCode(getTfaSecret())]
  expect(await Promise.all(codes.map(activateTFA))).toEqual(['refused', 'accepted'])
  expect(getTfaRecoveryCodes()).toHaveLength(10)
  expect(await Promise.all(codes.map(deactivateTFA))).toEqual(['refused', 'accepted'])
})

test('what the connection came too late for is not done afterwards', async () => {
  emitter.emit('init', { unitId: units.everything })
  jest.useFakeTimers()
  const late = activateTFA(currentCode(getTfaSecret()))
  jest.advanceTimersByTime(10_000)
  jest.useRealTimers()
  expect(await late).toBe('unanswered')
  expect(await joinTfaChannel()).toBe('accepted')
  expect(await getTfaEnabled()).toBe(false)
})

test('the next resident finds neither secret nor recovery codes', () => {
  expect(getTfaSecret()).toBeTruthy()
  getDefaultStore().set(AuthAtom, 'UNAUTHENTICATING')
  expect([getTfaSecret(), getTfaRecoveryCodes()]).toEqual(['', []])
})
