import { accessControl } from '../../bridges/accessControl'
import { crashReporting } from '../../bridges/crashReporting'
import { push } from '../../bridges/push'
import { supportChat } from '../../bridges/supportChat'
import { clearStoredApiCredentials, deleteSession, getFreshApiCredentials } from '../credentials'
import { noteRefusedToken } from '../credentials/expiry'
import { markSignedOut, setCredentialsAside } from '../credentials/store'
import { statusOf } from '../http/failures'
import { cancelSessionRequests } from '../http/session'
import { clearSentryUserId } from '../profile'
import { FirebaseMessagingBridge, notificationTokenApi, PushNotificationsBridge } from '../push'
import { disableQueryPersistence, removeSnapshot } from '../queryClient'
import { ShortcutServiceBridge } from '../shortcuts'
import { emitter } from '../socket/emitter'
import { asyncStorageKeys, keyValueStore } from '../storage'
import { within } from '../timeLimit'
import { unitCell } from '../units'
import { WalletPassBridge } from '../wallet'
import { WatchBridge } from '../watch'

/** No step may hold up the sign-out for longer. */
const STEP_LIMIT = 5000
/** Longer, since without new tokens the platform can't be told of the sign-out. */
const TOKENS_LIMIT = 10_000

let running: Promise<void> | undefined

/** Signs the resident out on this phone, whatever fails or hangs on the way. */
export function logout() {
  running ??= endSession().finally(() => {
    running = undefined
  })
  return running
}

async function endSession() {
  cancelSessionRequests()
  await Promise.all([attempt(markSignedOut), attempt(push.unregister), leaveServices()])

  // The notification token goes first: as long as the platform has it, the phone gets notifications of this home.
  const isHeard = await deleteOnPlatform(notificationTokenApi.deleteNotificationToken)
  if (isHeard) await deleteOnPlatform(deleteSession)

  await forgetHome()
  await insist(() => clearStoredApiCredentials({ bust: true }))
  cancelSessionRequests()
}

/**
 * For a start at which the phone doesn't give out the stored credentials. They stay, so that the resident may be signed in
 * again at the next start. Everything else goes, so that somebody else who signs in until then finds nothing of this resident.
 */
export async function setResidentAside() {
  setCredentialsAside()
  await leaveServices()
  await forgetHome()
}

/**
 * Resolves with false when there were no tokens for the request. Each answer has a time limit of its own: after a refused token
 * there are three to wait for (the refusal, the new tokens, the second try), which may take longer than one step is given.
 */
async function deleteOnPlatform(remove: () => Promise<unknown>) {
  const credentials = await getTokens()
  if (!credentials) return false
  try {
    await limited(remove)
  } catch (error) {
    console.warn(`[logout] ${error}`)
    if (statusOf(error) !== 401) return true
    noteRefusedToken(credentials.data.access_token)
    if (!(await getTokens())) return false
    await attempt(remove)
  }
  return true
}

const getTokens = () => attempt(getFreshApiCredentials, TOKENS_LIMIT)

const leaveServices = () =>
  Promise.all(
    [
      () => emitter.emit('destroy'),
      disableQueryPersistence,
      WatchBridge.logout,
      clearSentryUserId,
      accessControl.removeBleStatusListeners,
      FirebaseMessagingBridge.removeListener,
      PushNotificationsBridge.removeListeners,
      ShortcutServiceBridge.removeListener,
      WalletPassBridge.removeListeners,
      accessControl.unauthenticate,
      supportChat.logout,
    ].map((step) => attempt<unknown>(step)),
  )

async function forgetHome() {
  await insist(removeSnapshot)
  const { unitId, hubId, appleWalletPassUrl, unansweredRefresh, tfaRecoveryCodesDue } = asyncStorageKeys
  const entries = [unitId, hubId, appleWalletPassUrl, unansweredRefresh, tfaRecoveryCodesDue]
  await insist(() => keyValueStore.multiRemove(entries))
  unitCell.bust()
}

const limited = async <Result>(step: () => Result | Promise<Result>, limit = STEP_LIMIT) =>
  within(limit, Promise.resolve(step()))

async function attempt<Result>(step: () => Result | Promise<Result>, limit?: number) {
  try {
    return await limited(step, limit)
  } catch (error) {
    console.warn(`[logout] ${error}`)
  }
}

/** For what must not stay on the phone: tries twice, then reports the failure. */
async function insist(step: () => Promise<unknown>) {
  await limited(step)
    .catch(() => limited(step))
    .catch(crashReporting.captureException)
}
