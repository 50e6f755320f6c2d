import { wait } from '@habitra/utils'
import { getDefaultStore } from 'jotai'
import { AuthAtom, type AuthState } from '../../app/store/atoms/authentication'
import { crashReporting } from '../../bridges/crashReporting'
import { ExpiredRefreshTokenError, getFreshApiCredentials } from '../credentials'
import { UnreadableCredentialsError } from '../credentials/errors'
import { readApiCredentials } from '../credentials/store'
import { client } from '../queryClient'
import { logout, setResidentAside } from './logout'
import { isFinalizedAuthState } from './signals'

const store = getDefaultStore()

const steps = {
  INITIALIZING: async () => store.set(AuthAtom, await refreshOnLaunch()),
  UNAUTHENTICATING: async () => {
    await leave(logout)
    store.set(AuthAtom, 'UNAUTHENTICATED')
  },
}
const running: Partial<Record<AuthState, Promise<void>>> = {}

/** Ends a transient state. Calls made meanwhile wait for the same step. */
export async function runAuthStateStep(state: AuthState) {
  if (isFinalizedAuthState(state)) return
  running[state] ??= steps[state]().finally(() => {
    running[state] = undefined
  })
  await running[state]
}

async function refreshOnLaunch(): Promise<AuthState> {
  try {
    const stored = await readApiCredentials()
    if (stored?.signedOut) return 'UNAUTHENTICATING'
    // Without an answer in time the resident goes on with the stored credentials.
    const fresh = await getFreshApiCredentials({ forceRefresh: true })
    return fresh ? 'AUTHENTICATED' : 'UNAUTHENTICATING'
  } catch (error) {
    if (error instanceof ExpiredRefreshTokenError) return 'UNAUTHENTICATING'
    if (error instanceof UnreadableCredentialsError) {
      await leave(setResidentAside)
      return 'UNAUTHENTICATED'
    }
    console.log(`request to refresh tokens on launch -- request failed (offline?): ${error}`)
    return 'AUTHENTICATED'
  }
}

/** Whatever fails: a resident who signed out must end up signed out. */
async function leave(step: () => Promise<void>) {
  try {
    await step()
    // Mutations that the sign-out has cancelled first put their earlier data back into the cache.
    await wait(0)
    client.clear()
  } catch (error) {
    console.error('uncaught auth state error:', error)
    crashReporting.captureException(error)
  }
}
