import { crashReporting } from '../../bridges/crashReporting'
import { asyncStorageKeys, getStoredText, keyValueStore } from '../storage'

/** Milliseconds from the app's own restart until it asks what has started it, on a slow phone. */
const LONGEST_RESTART = 30_000

/** Android names the message that had first started the app, however many were opened since. */
const KEPT_MESSAGES = 50

const read = async (key: string) => (await getStoredText(key))?.split(' ') ?? []

export async function noteOpened(messageId: string) {
  const { openedMessages } = asyncStorageKeys
  const ids = [...(await read(openedMessages)), messageId].slice(-KEPT_MESSAGES)
  await keyValueStore.setItem(openedMessages, ids.join(' ')).catch(crashReporting.captureException)
}

/** `waiting`: the kinds of errands that the screens haven't taken up yet. */
export const noteRestart = (waiting: string[]) =>
  keyValueStore.setItem(asyncStorageKeys.restarted, [Date.now(), ...waiting].join(' '))

/**
 * Whether a phone names something that was opened before as what has started the app. All do so after the app's own
 * restart. Android does it for a message, too, when it has ended the app, which then comes back from the recent ones.
 */
export async function isHandedAgain(kind: string, messageId: string | undefined) {
  const [restartedAt, ...waiting] = await read(asyncStorageKeys.restarted)
  const hasRestarted = Date.now() < Number(restartedAt) + LONGEST_RESTART
  if (hasRestarted && waiting.includes(kind)) return false
  // A message that was tapped since is another one.
  if (messageId !== undefined) return (await read(asyncStorageKeys.openedMessages)).includes(messageId)
  return hasRestarted
}
