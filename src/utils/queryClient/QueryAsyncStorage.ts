import { crashReporting } from '../../bridges/crashReporting'
import { encryption } from '../../bridges/encryption'
import { getAuthState } from '../authentication/signals'
import { getSessionSignal } from '../http/session'
import { AsyncQueue, secureStore } from '../secureStore'
import { asyncStorageKeys, keychainKeys, keyValueStore } from '../storage'
import { largestGroups } from './largestGroups'
import { getShouldPersistQueries, queryPersistenceIsDetermined } from './shouldPersist'

const REPEATED_WITHIN = 1000
const LARGE = 2_000_000

/** Reading, writing and removing take turns: a copy on its way at the sign-out is removed with the rest. */
const queue = new AsyncQueue()
let encryptionKey: string | undefined
let latest: { timestamp: number; content: string } | undefined
let reportedSize = false
let reportedFailure = false

/** The key-value store as the cache's persister sees it: the copy is sealed, and kept for the signed-in resident only. */
export const QueryAsyncStorage = {
  getItem: (key: string) =>
    queue.add(async () => {
      const state = getAuthState()
      if (!getShouldPersistQueries() || state === 'UNAUTHENTICATING' || state === 'UNAUTHENTICATED') return null
      return read(key)
    }),

  setItem: (key: string, text: string) => {
    const session = getSessionSignal()
    return queue.add(() => write(key, text, session))
  },

  /** Called for a copy that is too old or from another version. It stays until the next one replaces it. */
  removeItem: async () => undefined,
}

/**
 * A copy that can't be opened counts as none, and the next one replaces it: a phone set up from a backup has the copy,
 * but not its key. A failure would end the persister's work for this run, and for every later one.
 */
async function read(key: string) {
  try {
    const sealed = await keyValueStore.getItem(key)
    return sealed && (await encryption.decrypt(sealed, await getEncryptionKey()))
  } catch (error) {
    console.warn(`[storage] the stored server data cannot be read: ${error}`)
    return null
  }
}

async function write(key: string, text: string, session: AbortSignal) {
  if (!isWanted(session) || isRepetition(text)) return
  try {
    const sealed = await encryption.encrypt(text, await getEncryptionKey())
    // The resident may have signed out while it was being sealed.
    if (isWanted(session)) await keyValueStore.setItem(key, sealed)
  } catch (error) {
    if (!reportedFailure) reportFailure(key, text, error)
    throw error
  }
  if (text.length >= LARGE && !reportedSize) reportSize(key, text)
}

const isWanted = (session: AbortSignal) =>
  !(queryPersistenceIsDetermined() && !getShouldPersistQueries()) &&
  getAuthState() === 'AUTHENTICATED' &&
  !session.aborted

/** The persister also writes when nothing that is kept has changed. */
function isRepetition(text: string) {
  const time = /"timestamp":(\d+)/.exec(text)
  const snapshot = { timestamp: Number(time?.[1]), content: text.replace(time?.[0] ?? '', '') }
  const repeated = snapshot.content === latest?.content && snapshot.timestamp <= latest.timestamp + REPEATED_WITHIN
  if (!repeated) latest = snapshot
  return repeated
}

async function getEncryptionKey() {
  if (encryptionKey) return encryptionKey
  const entry = await secureStore.getItem(keychainKeys.snapshot)
  if (entry) return (encryptionKey = entry.password)
  const created = await encryption.createKey()
  await secureStore.setItem(keychainKeys.snapshot, { username: keychainKeys.snapshot, password: created })
  return (encryptionKey = created)
}

/** Without its key a copy can't be read either, should the phone fail to remove it. */
export const removeSnapshot = () =>
  queue.add(async () => {
    latest = undefined
    encryptionKey = undefined
    await Promise.all([
      keyValueStore.removeItem(asyncStorageKeys.QUERY_OFFLINE_CACHE),
      secureStore.removeItem(keychainKeys.snapshot),
    ])
  })

function reportSize(key: string, text: string) {
  reportedSize = true
  const message = `Saved large query state to AsyncStorage at key "${key}".`
  const Details = `Length was ${text.length}. Some of the largest groups of queries were: ${JSON.stringify(largestGroups(text))}`
  console.warn(`${message} ${Details}`)
  crashReporting.captureMessage(message, { Details })
}

function reportFailure(key: string, text: string, error: unknown) {
  reportedFailure = true
  const groups = JSON.stringify(largestGroups(text), null, 2)
  const Details = `Tried to save query state to AsyncStorage at key "${key}", but an error occurred. The total length of the JSON data was ${text.length}. Some of the largest groups of queries were: ${groups}`
  console.error(`${error} ${Details}`)
  crashReporting.captureException(error, { Details })
}
