import { getDefaultStore } from 'jotai'
import { AuthAtom, type AuthState } from '../../app/store/atoms/authentication'
import { crashReporting } from '../../bridges/crashReporting'
import { ExpiredRefreshTokenError, getFreshApiCredentials, getStoredApiCredentials } from '../credentials'
import { client } from '../queryClient'
import { within } from '../timeLimit'
import { logout } from './logout'

/** How long the logo waits for the platform; after that the resident goes on with the stored credentials. */
const LAUNCH_REFRESH_LIMIT = 10_000

/** The transient states end by themselves, and only here. */
export async function runAuthStateStep(state: AuthState) {
  if (state === 'INITIALIZING') getDefaultStore().set(AuthAtom, await refreshOnLaunch())
  if (state === 'UNAUTHENTICATING') {
    await endSession()
    getDefaultStore().set(AuthAtom, 'UNAUTHENTICATED')
  }
}

async function refreshOnLaunch(): Promise<AuthState> {
  try {
    const stored = await getStoredApiCredentials()
    if (stored?.signedOut) return 'UNAUTHENTICATING'
    const fresh = await within(LAUNCH_REFRESH_LIMIT, getFreshApiCredentials({ forceRefresh: true }))
    return fresh ? 'AUTHENTICATED' : 'UNAUTHENTICATING'
  } catch (error) {
    if (error instanceof ExpiredRefreshTokenError) return 'UNAUTHENTICATING'
    console.log(`request to refresh tokens on launch -- request failed (offline?): ${error}`)
    return 'AUTHENTICATED'
  }
}

/** Whatever fails: a resident who signed out must end up signed out. */
async function endSession() {
  try {
    await logout()
    client.clear()
  } catch (error) {
    console.error('uncaught auth state error:', error)
    crashReporting.captureException(error)
  }
}
