import { AxiosError, isAxiosError } from 'axios'
import { getDefaultStore } from 'jotai'
import { combinedAtom } from '../../app/store/atoms/connectivity'
import { crashReporting } from '../../bridges/crashReporting'
import { signalLogin } from '../../utils/authentication'
import {
  dismissBiometricsPrompt,
  fetchBiometricsPreferences,
  getSupportedBiometryType,
  toggleBiometricsPreferences,
  type BiometryType,
} from '../../utils/biometrics'
import { clearStoredApiCredentials, login, loginMfa } from '../../utils/credentials'
import { statusOf } from '../../utils/http'
import { client } from '../../utils/queryClient'
import { clearLoginCredentials, getLoginCredentials, setLoginCredentials } from '../../utils/savedSignIn'
import { BiometricsError } from '../../utils/secureStore'
import { setTfaEnabled } from '../../utils/socket'
import { setSentToBackground } from '../../utils/startUp'
import { storeQueryKeys } from '../../utils/storage'
import { within } from '../../utils/timeLimit'
import { WatchBridge } from '../../utils/watch'

export interface LoginFormValues {
  email: string
  password: string
  /** The resident wants to sign in by face or finger. */
  biometric: boolean
  staySignedIn: boolean
  /** E-mail and password were just read from the saved sign-in. */
  loggedInWithBiometric?: boolean
}

export type LoginResult =
  | 'success'
  /** The resident gave up: nothing is to be said. */
  | 'mfa_aborted'
  | 'bad_credentials'
  | 'no_residence'
  | 'too_many_login_attempts'
  | 'biometric_error'
  | 'network_error'
  | 'unknown_error'

/** Gets the token of a new challenge, undefined when the account has no second factor any more. */
type RenewChallenge = (signal: AbortSignal) => Promise<string | undefined>

/** What a sign-in asks of the screen that it runs on. */
export interface SignInSteps {
  /** Aborted when the screen goes: who leaves has given up, and may be signing in anew. */
  signal: AbortSignal
  /** Resolves to whether the second factor was accepted. */
  askForCode: (token: string, renew: RenewChallenge) => Promise<boolean>
  /** Resolves to whether the resident wants the phone to keep the sign-in. */
  offerBiometrics: (type: BiometryType) => Promise<boolean>
  setStaySignedIn: (staySignedIn: boolean) => Promise<unknown>
}

/** Never rejects. Whoever doesn't end up signed in leaves no credentials on the phone. */
export async function signIn(values: LoginFormValues, steps: SignInSteps): Promise<LoginResult> {
  const { email, password, loggedInWithBiometric } = values
  const result = await attempt(values, steps)
  if (result === 'success') {
    WatchBridge.login({ email, password })
    return result
  }
  await insist(clearStoredApiCredentials)
  // A saved password that is outdated would be sent again at every sign-in, and get the account locked.
  if (loggedInWithBiometric && result === 'bad_credentials') await insist(clearLoginCredentials)
  return result
}

const insist = (step: () => Promise<unknown>) => step().catch(crashReporting.captureException)

async function attempt(values: LoginFormValues, steps: SignInSteps): Promise<LoginResult> {
  try {
    const { data } = await login(values, steps.signal)
    if (steps.signal.aborted) return 'mfa_aborted'
    // An account without a second factor may get an empty token, together with its credentials.
    const challenge = 'tfa_api_token' in data && data.tfa_api_token
    setTfaEnabled(Boolean(challenge)).catch(crashReporting.captureException)
    const renew: RenewChallenge = async (signal) => {
      const { data } = await login(values, signal)
      return 'tfa_api_token' in data ? data.tfa_api_token : undefined
    }
    if (challenge && !(await steps.askForCode(challenge, renew))) return 'mfa_aborted'

    if (!(await saveForBiometrics(values, steps))) return 'biometric_error'
    if (steps.signal.aborted) return 'mfa_aborted'
    const keepChoice = () => steps.setStaySignedIn(values.staySignedIn)
    // Whoever doesn't want to stay signed in must be able to count on that: if the choice can't be stored, the sign-in fails.
    await (values.staySignedIn ? insist(keepChoice) : keepChoice())
    // The browser's other tabs start anew with this sign-in. With the time of an earlier absence they would end it again.
    await insist(() => setSentToBackground(new Date().toISOString()))
    signalLogin()
    void client.resetQueries()
    return 'success'
  } catch (error) {
    if (steps.signal.aborted) return 'mfa_aborted'
    const refusal = getRefusal(error)
    if (refusal) return refusal
    console.warn(`unknown error in useLogin().login() ${error}`)
    crashReporting.captureException(error)
    return 'unknown_error'
  }
}

const refusals: Partial<Record<number, LoginResult>> = {
  401: 'no_residence',
  403: 'too_many_login_attempts',
  422: 'bad_credentials',
}

function getRefusal(error: unknown): LoginResult | undefined {
  if (!isAxiosError(error)) return undefined
  if (error.response) return refusals[error.response.status]
  if (error.code === AxiosError.ECONNABORTED || error.code === AxiosError.ETIMEDOUT) return 'network_error'
  return error.message === 'Network Error' && !hasReachedPlatform(error.request) ? 'network_error' : undefined
}

/**
 * Phones put the reason for a "Network Error" in place of the reply. An iPhone gives the reason in the phone's language, so
 * whether the connection is missing has to be asked of the phone.
 */
function hasReachedPlatform(request: { responseText?: unknown } | undefined) {
  const reason = request?.responseText
  const isOnline = getDefaultStore().get(combinedAtom) !== false
  return isOnline && typeof reason === 'string' && reason !== '' && !/unable to resolve host/i.test(reason)
}

/**
 * Milliseconds for which the sign-in waits until the phone has recognised its owner and saved the password. On Android a prompt
 * that can't open is never answered, and must not hold up the sign-in. An answer that comes later still saves the password.
 */
const SAVING_LIMIT = 5000

/** Resolves to false when the phone didn't recognise its owner. Removes a saved sign-in that the resident doesn't want. */
async function saveForBiometrics(values: LoginFormValues, { signal, offerBiometrics }: SignInSteps) {
  const preferences = await fetchBiometricsPreferences().catch(() => undefined)
  const offered = preferences?.shouldAskUser && preferences.supportedBiometryType
  try {
    if (!values.biometric) {
      if (preferences?.biometricsEnabled !== false) await insist(() => toggleBiometricsPreferences(false))
      await insist(clearLoginCredentials)
      return true
    }
    const isAccepted = !offered || (await offerBiometrics(offered))
    if (signal.aborted) return true // Who has left has chosen nothing.
    if (isAccepted) {
      const isSaved = saveSignIn(values, preferences?.biometricsEnabled === true)
      return await within(SAVING_LIMIT, isSaved).catch(() => true)
    }
    await insist(dismissBiometricsPrompt)
    await insist(clearLoginCredentials)
    return true
  } finally {
    await client.invalidateQueries({ queryKey: storeQueryKeys.detail('biometrics') })
  }
}

async function saveSignIn({ email, password, loggedInWithBiometric }: LoginFormValues, isEnabled: boolean) {
  try {
    // A password that was just read from the phone isn't written again: an Android phone may ask for its owner each time.
    if (!loggedInWithBiometric) {
      await setLoginCredentials({ email, password })
      // Reading it back makes the phone ask for its owner: if that fails now, it would fail at the next sign-in, too.
      if (!(await getLoginCredentials())) throw new BiometricsError('failed', 'The saved sign-in is gone')
    }
    if (!isEnabled) await toggleBiometricsPreferences(true)
    return true
  } catch (error) {
    // The resident is told by the result of the sign-in.
    await clearLoginCredentials()
    // Another error, such as a full phone's, doesn't mean that the owner wasn't recognised.
    if (!(error instanceof BiometricsError)) return true
    // An iPhone whose owner has just forbidden the app to use Face ID reports none from then on. The sign-in goes on without
    // Face ID, since every further try would fail, too.
    return (await getSupportedBiometryType()) === null
  }
}

/** One question for the second factor. */
export function createChallenge(firstToken: string, renew: RenewChallenge) {
  const request = new AbortController()
  let token: string | undefined = firstToken
  let settle: (accepted: boolean) => void = () => undefined
  let fail: (error: unknown) => void = () => undefined
  const outcome = new Promise<boolean>((resolve, reject) => {
    settle = resolve
    fail = reject
  })
  return {
    /** Whether a code was accepted; false when the resident gave up. Rejects when the account takes no code any more. */
    outcome,
    /**
     * Resolves to false for a refused code, after which the resident can enter another. Rejects when it isn't known whether the
     * code was accepted. True means that the question is over.
     */
    async answer(code: string) {
      try {
        token ??= await renew(request.signal)
      } catch (error) {
        if (!request.signal.aborted && !isRefusal(error)) throw error
        fail(error)
        return true
      }
      try {
        if (token) await loginMfa({ tfa_api_token: token, token: code }, request.signal)
      } catch (error) {
        if (request.signal.aborted) return true
        if (isRefusal(error)) return false
        token = undefined // The lost answer may have accepted the code, and the platform accepts each token only once.
        throw error
      }
      settle(true)
      return true
    },
    cancel() {
      request.abort()
      settle(false)
    },
  }
}

function isRefusal(error: unknown) {
  const status = statusOf(error) ?? 0
  return status >= 400 && status < 500
}
