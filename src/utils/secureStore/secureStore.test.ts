import { Platform } from 'react-native'
import { resetBridges } from '../../bridges/fakes'
import { secureStore as phone } from '../../bridges/secureStore/fake'
import { AsyncQueue, BiometricsError, encodePassword, HEADER, secureStore } from '.'

beforeEach(resetBridges)
afterEach(() => jest.restoreAllMocks())

const storedAs = (password: string) => phone.state.entries.set('home', { username: 'ana', password })
const read = async () => (await secureStore.getItem('home')) || undefined

test('a password comes back unharmed from a phone that scatters line breaks', async () => {
  const password = "pässword+100% (it's)!*"
  await secureStore.setItem('home', { username: 'ana', password })
  const stored = phone.state.entries.get('home')?.password ?? ''
  expect(stored).toMatch(/^data:application\/x-www-form-urlencoded,password=[\w.~%-]+$/)
  storedAs(stored.replace(/(.{7})/g, '$1\n '))
  expect(await read()).toEqual({ username: 'ana', password })
})

test('a password from before the encoded form is read, and encoded from then on', async () => {
  storedAs('sun flower')
  expect((await read())?.password).toBe('sun flower')
  expect(phone.state.entries.get('home')?.password).toBe(encodePassword('sun flower'))
})

test.each([
  ['damaged and never encoded', 'sun\u0000flower', { code: 'KeychainPasswordNotEncodedError', safe: false }],
  ['cut short', `${HEADER}abc%4`, { code: 'KeychainPasswordDecodeError' }],
])('a password that is %s is refused', async (_why, stored, error) => {
  storedAs(stored)
  await expect(read()).rejects.toMatchObject(error)
})

test('iPhones keep passwords as they are', async () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  await secureStore.setItem('home', { username: 'ana', password: 'sun flower' })
  expect(phone.state.entries.get('home')?.password).toBe('sun flower')
})

test('jobs run one after another, also past a failing one', async () => {
  const queue = new AsyncQueue()
  const steps: string[] = []
  const job =
    (name: string, fails = false) =>
    async () => {
      steps.push(`${name} starts`)
      await Promise.resolve()
      steps.push(`${name} ends`)
      if (fails) throw new Error(name)
      return name
    }
  const first = queue.add(job('a', true))
  expect(steps).toEqual(['a starts'])
  const rest = [queue.add(job('b')), first.catch(() => queue.add(job('c')))]
  await expect(first).rejects.toThrow('a')
  expect(await Promise.all(rest)).toEqual(['b', 'c'])
  expect(steps).toEqual(['a starts', 'a ends', 'b starts', 'b ends', 'c starts', 'c ends'])
})

test.each([
  ['android', 'E_AUTH_CANCELED', 'Abgebrochen', 'cancelled'],
  ['android', 'E_BIOMETRIC_LOCKOUT', 'Too many attempts, operation canceled', 'failed'],
  ['android', 'E_CRYPTO_FAILED', 'code: 10, msg: Fingerprint operation cancelled', 'cancelled'],
  ['android', 'E_CRYPTO_FAILED', 'code: 7', 'failed'],
  ['ios', '-128', 'User canceled the operation.', 'cancelled'],
  ['ios', '-25293', 'The user name or passphrase you entered is not correct.', 'failed'],
  ['ios', '-25300', 'The item could not be found', null],
] as const)('on %s, %s "%s" counts as %s', (system, code, message, reason) => {
  jest.replaceProperty(Platform, 'OS', system)
  const cast = BiometricsError.cast(Object.assign(new Error(message), { code }), 'No entry')
  expect(cast instanceof BiometricsError ? cast.reason : null).toBe(reason)
  expect(cast.message).toBe(reason ? 'No entry' : message)
})
