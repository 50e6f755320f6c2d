import { getDefaultStore } from 'jotai'
import { setTimeout as pause } from 'node:timers/promises'
import { currentCode, residents, type Platform } from '../../../local-platform'
import { AuthAtom } from '../../app/store/atoms/authentication'
import { crashReporting } from '../../bridges/crashReporting/fake'
import { resetBridges } from '../../bridges/fakes'
import { secureStore } from '../../bridges/secureStore/fake'
import { bust, getStoredApiCredentials } from '../../utils/credentials'
import { startTestPlatform } from '../../utils/http/testPlatform'
import { until } from '../../utils/socket/testSocket'
import { keychainKeys, keyValueStore } from '../../utils/storage'
import { shouldAutoSignout } from '../../utils/startUp'
import { createChallenge, signIn, type LoginFormValues, type LoginResult, type SignInSteps } from './signIn'

const store = getDefaultStore()
const { ana, chloe, emma } = residents
const sessions = 'POST /v1/sessions'
let platform: Platform

beforeAll(async () => {
  platform = await startTestPlatform()
})
beforeEach(() => {
  for (const method of ['log', 'warn'] as const) jest.spyOn(console, method).mockImplementation()
  resetBridges()
  platform.freshWorld()
  platform.clearFaults()
  bust()
  store.set(AuthAtom, 'UNAUTHENTICATED')
})
afterEach(() => jest.restoreAllMocks())

const enter = (values: Partial<LoginFormValues> = {}, steps: Partial<SignInSteps> = {}) =>
  signIn(
    { ...ana, biometric: false, staySignedIn: false, ...values },
    {
      signal: new AbortController().signal,
      askForCode: () => Promise.reject(new Error('No code was to be asked for')),
      offerBiometrics: () => Promise.reject(new Error('Nothing was to be offered')),
      setStaySignedIn: async () => undefined,
      ...steps,
    },
  )

const isSignedIn = async () => ({
  state: store.get(AuthAtom) === 'AUTHENTICATED',
  credentials: Boolean(await getStoredApiCredentials()),
})
const savedSignIn = () => secureStore.state.entries.get(keychainKeys.login())?.username
const save = () => secureStore.state.entries.set(keychainKeys.login(), { username: 'old@example.com', password: 'old' })

/** As Android's keychain: while a prompt is open nothing can be read or written, but all can be removed. */
function holdPrompt() {
  let endPrompt = () => {}
  const prompt = new Promise<void>((resolve) => (endPrompt = resolve))
  const { getItem, setItem } = secureStore
  jest.spyOn(secureStore, 'getItem').mockImplementation((...entry) => prompt.then(() => getItem(...entry)))
  jest.spyOn(secureStore, 'setItem').mockImplementation((...entry) => prompt.then(() => setItem(...entry)))
  return endPrompt
}

/** Phones put the reason of a failure where the reply would be. */
const giveReason = (reason: string) =>
  jest.spyOn(XMLHttpRequest.prototype, 'responseText', 'get').mockReturnValue(reason)

test.each<[why: string, Partial<LoginFormValues>, spoil: () => unknown, LoginResult, reports: number]>([
  ['a wrong password', { password: 'moonflower' }, () => undefined, 'bad_credentials', 0],
  ['a resident without a home', emma, () => undefined, 'no_residence', 0],
  ['too many attempts', {}, () => platform.addFault({ on: sessions, status: 403 }), 'too_many_login_attempts', 0],
  ['a broken platform', {}, () => platform.addFault({ on: sessions, status: 500 }), 'unknown_error', 1],
  ['no reply', {}, () => platform.addFault({ on: sessions, noReply: true }), 'network_error', 0],
  [
    'a name that was not found',
    {},
    () => {
      platform.addFault({ on: sessions, noReply: true })
      giveReason('Unable to resolve host "api"')
    },
    'network_error',
    0,
  ],
  [
    'another reason of the phone',
    {},
    () => {
      platform.addFault({ on: sessions, noReply: true })
      giveReason('Trust anchor for certification path not found')
    },
    'unknown_error',
    1,
  ],
])('%s signs nobody in', async (_why, values, spoil, result, reports) => {
  spoil()
  expect(await enter(values)).toBe(result)
  expect(await isSignedIn()).toEqual({ state: false, credentials: false })
  expect(crashReporting.state.reports).toHaveLength(reports)
})

test('an account without a second factor is asked for no code, also when the reply names an empty challenge', async () => {
  platform.addFault({ on: sessions, change: { 'data.tfa_api_token': null } })
  expect(await enter()).toBe('success')
  expect(await keyValueStore.getItem('tfaEnabled')).toBe('false')
})

test('an answer that comes after the resident has left changes nothing', async () => {
  platform.addFault({ on: sessions, delay: 50 })
  const screen = new AbortController()
  const left = enter({}, { signal: screen.signal })
  screen.abort()
  expect(await left).toBe('mfa_aborted')
  expect(await isSignedIn()).toEqual({ state: false, credentials: false })
  expect(crashReporting.state.reports).toHaveLength(0)
})

describe('with two factors', () => {
  const enterWith = (answer: (challenge: ReturnType<typeof createChallenge>) => unknown) =>
    enter(chloe, {
      askForCode: (...question) => {
        const challenge = createChallenge(...question)
        void answer(challenge)
        return challenge.outcome
      },
    })

  test('a refused code leaves another try', async () => {
    const answers: boolean[] = []
    const result = await enterWith(async ({ answer }) => {
      answers.push(await answer('000000'))
      answers.push(await answer(currentCode(chloe.secret)))
    })
    expect({ result, answers }).toEqual({ result: 'success', answers: [false, true] })
    expect(await keyValueStore.getItem('tfaEnabled')).toBe('true')
    expect(await isSignedIn()).toEqual({ state: true, credentials: true })
  })

  test('a lost answer refuses no code, and the next one answers a new question', async () => {
    const code = () => currentCode(chloe.secret)
    const result = await enterWith(async ({ answer }) => {
      platform.addFault({ on: sessions, cutOff: true, times: 1 })
      await expect(answer(code())).rejects.toThrow()
      await answer(code())
    })
    expect(result).toBe('success')
  })

  test('an account that is shut meanwhile ends the sign-in with its reason', async () => {
    const result = await enterWith(async ({ answer }) => {
      platform.addFault({ on: sessions, status: 500, times: 1 })
      await expect(answer('000000')).rejects.toThrow()
      platform.addFault({ on: sessions, status: 403 })
      await answer('000000')
    })
    expect(result).toBe('too_many_login_attempts')
  })

  test('who gives up stays signed out, also with a code on its way', async () => {
    platform.addFault({ on: sessions, delay: 50 })
    let accepted: Promise<boolean> | undefined
    const result = await enterWith(({ answer, cancel }) => {
      accepted = answer(currentCode(chloe.secret))
      cancel()
    })
    expect({ result, accepted: await accepted }).toEqual({ result: 'mfa_aborted', accepted: true })
    expect(await isSignedIn()).toEqual({ state: false, credentials: false })
  })
})

describe('by face or finger', () => {
  const offer = (answer: boolean) => ({ offerBiometrics: async () => answer })
  const asked = { biometric: true }

  test.each<
    [why: string, Partial<LoginFormValues>, Partial<SignInSteps>, chosen: string | null, saved: string | undefined]
  >([
    ['who accepts the offer is saved', asked, offer(true), 'true', ana.email],
    ['who declines it is not, and an older sign-in goes', asked, offer(false), null, undefined],
    ['who switches it off loses the saved sign-in', {}, {}, 'false', undefined],
  ])('%s', async (_why, values, steps, chosen, saved) => {
    secureStore.state.biometryType = 'FaceID'
    save()
    expect(await enter(values, steps)).toBe('success')
    expect(savedSignIn()).toBe(saved)
    expect(await keyValueStore.getItem('biometric')).toBe(chosen)
    expect(await keyValueStore.getItem('biometricPromptCount')).toBe(chosen === null ? '1' : null)
  })

  test('who leaves the screen instead of answering has chosen nothing', async () => {
    secureStore.state.biometryType = 'FaceID'
    save()
    const screen = new AbortController()
    const leave = async () => {
      screen.abort()
      return false
    }
    expect(await enter(asked, { signal: screen.signal, offerBiometrics: leave })).toBe('mfa_aborted')
    expect(savedSignIn()).toBe('old@example.com')
    expect(await keyValueStore.getItem('biometricPromptCount')).toBeNull()
    expect(await isSignedIn()).toEqual({ state: false, credentials: false })
  })

  test('a phone without room for the sign-in signs in without it', async () => {
    secureStore.state.biometryType = 'Fingerprint'
    jest.spyOn(secureStore, 'setItem').mockRejectedValue(new Error('No space left on device'))
    expect(await enter(asked, offer(true))).toBe('success')
    expect(await isSignedIn()).toEqual({ state: true, credentials: true })
    expect(await keyValueStore.getItem('biometric')).toBeNull()
  })

  test.each([
    ['signs in by password', {}],
    ['wants to be saved', asked],
  ])('a prompt that could not open holds up nobody who %s', async (_why, values) => {
    secureStore.state.biometryType = 'Fingerprint'
    const endPrompt = holdPrompt()
    jest.useFakeTimers({ doNotFake: ['Date', 'nextTick', 'queueMicrotask', 'setImmediate', 'clearImmediate'] })
    let result: LoginResult | undefined
    void enter(values, offer(true)).then((end) => (result = end))
    for (let seconds = 0; seconds < 12; seconds += 0.1) {
      await jest.advanceTimersByTimeAsync(100)
      await pause(2)
    }
    jest.useRealTimers()
    expect(result).toBe('success')
    expect(await isSignedIn()).toEqual({ state: true, credentials: true })

    endPrompt()
    await until(() => secureStore.state.entries.has(keychainKeys.api))
  })

  test('who is not recognised stays signed out, and nothing is saved', async () => {
    secureStore.state.biometryType = 'FaceID'
    const { getItem } = secureStore
    jest.spyOn(secureStore, 'getItem').mockImplementation(async (server, options) => {
      if (options?.biometricPrompt) throw new Error('The prompt was cancelled')
      return getItem(server)
    })
    expect(await enter(asked, offer(true))).toBe('biometric_error')
    expect(savedSignIn()).toBeUndefined()
    expect(await isSignedIn()).toEqual({ state: false, credentials: false })
  })

  test('who does not allow Face ID to the app is signed in without it', async () => {
    secureStore.state.biometryType = 'FaceID'
    const { getItem } = secureStore
    jest.spyOn(secureStore, 'getItem').mockImplementation(async (server, options) => {
      if (!options?.biometricPrompt) return getItem(server)
      secureStore.state.biometryType = null
      throw new Error('The user name or passphrase you entered is not correct.')
    })
    expect(await enter(asked, offer(true))).toBe('success')
    expect(savedSignIn()).toBeUndefined()
    expect(await keyValueStore.getItem('biometric')).toBeNull()
  })

  test('who has signed in by finger is not asked for it again to save the same sign-in', async () => {
    secureStore.state.biometryType = 'FaceID'
    save()
    const write = jest.spyOn(secureStore, 'setItem')
    expect(await enter({ ...asked, loggedInWithBiometric: true }, offer(true))).toBe('success')
    expect(write.mock.calls.filter(([server]) => server === keychainKeys.login())).toEqual([])
    expect(savedSignIn()).toBeDefined()
  })

  test('a saved sign-in with an outdated password is not tried again', async () => {
    save()
    await enter({ password: 'moonflower' })
    expect(savedSignIn()).toBe('old@example.com')
    await enter({ password: 'moonflower', loggedInWithBiometric: true })
    expect(savedSignIn()).toBeUndefined()
  })
})

test('whoever has just signed in is there, however long ago they were last away', async () => {
  await keyValueStore.setItem('timeSentToBackground', new Date(0).toISOString())
  expect(await enter()).toBe('success')
  expect(await shouldAutoSignout('false')).toBe(false)
})
