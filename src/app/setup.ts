import { focusManager, onlineManager } from '@tanstack/react-query'
import { appState } from '../bridges/appState'
import { crashReporting } from '../bridges/crashReporting'
import { remoteConfig } from '../bridges/remoteConfig'
import { followLinks } from '../hooks/links'
import { followNotifications } from '../hooks/notifications'
import { followOtherTabs, getFinalizedAuthState, runAuthStateStep, signalLogout } from '../utils/authentication'
import { addEventListener } from '../utils/connectivity'
import { getStoredApiCredentials } from '../utils/credentials'
import { client, persistClient, setQueryPersistence } from '../utils/queryClient'
import { settings } from '../utils/settings'
import { keepLaunchShortcut } from '../utils/shortcuts'
import { addAppEventListener, shouldAutoSignout } from '../utils/startUp'
import { asyncStorageKeys, getStoredText } from '../utils/storage'
import { within } from '../utils/timeLimit'
import { followTimeZone } from '../utils/timeZone'

const REMOTE_CONFIG_LIMIT = 5000
const RESTORE_LIMIT = 1000

/** Runs once, while the root module loads. The first screen waits for it, so it awaits only what that screen needs. */
export async function setup() {
  // First, so that the platform answers while the app is being drawn.
  void runAuthStateStep('INITIALIZING')
  // Before every other listener for the return to the app: these draw times anew, which need the new time zone.
  followTimeZone()
  addAppEventListener()
  followOtherTabs()
  followLinks()
  followNotifications()
  void keepLaunchShortcut()
  feedOnlineManager()
  feedFocusManager()

  const [staySignedIn, credentials] = await Promise.all([
    getStoredText(asyncStorageKeys.staySignedIn),
    getStoredApiCredentials(),
  ])
  const isSignedIn = credentials !== undefined && !credentials.signedOut
  if (staySignedIn !== null && isSignedIn) void signOutWhenDue(staySignedIn)
  setQueryPersistence(staySignedIn === 'true' && isSignedIn)
  // Before any screen reads: cancelling a read puts its query back to the state before the read, without the restored data.
  await within(RESTORE_LIMIT, persistClient()).catch((error) =>
    console.warn(`[setup] no server data restored: ${error}`),
  )

  startCrashReporting().catch(crashReporting.captureException)
  return { client }
}

const feedOnlineManager = () =>
  onlineManager.setEventListener((setOnline) =>
    addEventListener((online) => {
      if (online !== null) setOnline(online)
    }),
  )

/** What the resident sees on returning to the app is read again: phones don't tell the cache of it by themselves. */
const feedFocusManager = () =>
  focusManager.setEventListener((setFocused) => appState.onChange((status) => setFocused(status !== 'background')))

/** Signs out a resident who was away for too long before this start. */
async function signOutWhenDue(staySignedIn: string) {
  try {
    if (!(await shouldAutoSignout(staySignedIn))) return
    console.log('[setup] auto logout -- signaling logout when ready')
    if ((await getFinalizedAuthState()) === 'AUTHENTICATED') signalLogout()
  } catch (error) {
    crashReporting.captureException(error)
  }
}

async function startCrashReporting() {
  try {
    await within(REMOTE_CONFIG_LIMIT, remoteConfig.fetchAndActivate())
  } catch (error) {
    console.error(`Error fetching remote config values: ${error}`)
  }
  const replayOnError = remoteConfig.getValue('sentry_session_replay').asBoolean()
  crashReporting.start({ address: settings.crashReportingAddress, replayOnError })
}

/** Only forms need these, so they load after the first screen is drawn. */
export const addYupMethods = async () => (await import('./yupMethods')).addYupMethods()
