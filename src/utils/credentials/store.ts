import { wait } from '@habitra/utils'
import { crashReporting } from '../../bridges/crashReporting'
import { createMemoryCell } from '../memoryCell'
import { KeychainPasswordDecodeError, KeychainPasswordNotEncodedError, secureStore } from '../secureStore'
import { keychainKeys } from '../storage'
import { emitNewCredentials } from './announcements'
import { UnreadableCredentialsError } from './errors'
import { isApiCredentials, type ApiCredentials } from './types'

/** A phone's secure store can be out of reach for a moment. A start waits for it as long as for a missing network. */
const ATTEMPTS = 20
const PAUSE = 500

/** Null: read, and nobody is signed in. */
const cell = createMemoryCell<ApiCredentials | null>()
let pendingRead: Promise<ApiCredentials | undefined> | undefined
let secondWriteSpent = false

/** The next read goes to the secure store. */
export const { bust } = cell

/** Undefined when nobody is signed in, and also while the phone doesn't tell. */
export const getStoredApiCredentials = () => readApiCredentials().catch(() => undefined)

/** Rejects while the phone doesn't tell who is signed in. */
export async function readApiCredentials() {
  const held = cell.readThrough()
  if (held !== undefined) return held ?? undefined
  pendingRead ??= read().finally(() => {
    pendingRead = undefined
  })
  return pendingRead
}

async function read() {
  try {
    const entry = await readEntry()
    const stored = entry ? parse(entry.password) : null
    // A sign-in or sign-out during the read wins.
    const held = cell.readThrough()
    return (held === undefined ? cell.writeThrough(stored) : held) ?? undefined
  } catch (error) {
    console.warn('Failed to get credentials from Keychain in getStoredApiCredentials:', error)
    crashReporting.captureException(error)
    if (error instanceof UnreadableCredentialsError) throw error
  }
}

async function readEntry() {
  for (let attempt = 1; ; attempt++) {
    try {
      return await secureStore.getItem(keychainKeys.api)
    } catch (error) {
      // Damaged: no later read would do better.
      if (error instanceof KeychainPasswordDecodeError || error instanceof KeychainPasswordNotEncodedError) throw error
      if (cell.readThrough() !== undefined) return false
      if (attempt === ATTEMPTS) throw new UnreadableCredentialsError(error)
    }
    await wait(PAUSE)
  }
}

function parse(text: string) {
  let stored: unknown
  try {
    stored = JSON.parse(text)
  } catch {
    // The parser's own message quotes the text, and this one is reported.
    throw new Error('The stored credentials are no JSON')
  }
  if (!isApiCredentials(stored)) throw new Error('The stored credentials hold no tokens')
  return stored
}

export async function setStoredApiCredentials(credentials: ApiCredentials) {
  cell.writeThrough(credentials)
  emitNewCredentials(credentials)
  try {
    await write(credentials)
  } catch (error) {
    void writeLater(credentials)
    throw error
  }
}

/** Keeps trying: the tokens on the phone are no longer accepted, so the next start would end the session. */
async function writeLater(credentials: ApiCredentials) {
  for (let attempt = 1; attempt < ATTEMPTS; attempt++) {
    await wait(PAUSE)
    if (cell.readThrough() !== credentials) return
    const written = await secureStore.setItem(keychainKeys.api, toEntry(credentials)).then(
      () => true,
      () => false,
    )
    if (written) return
  }
}

const toEntry = (credentials: ApiCredentials) => ({
  username: keychainKeys.api,
  password: JSON.stringify(credentials),
})

async function write(credentials: ApiCredentials) {
  const entry = toEntry(credentials)
  try {
    await secureStore.setItem(keychainKeys.api, entry)
  } catch (error) {
    if (secondWriteSpent) throw error
    secondWriteSpent = true
    await secureStore.removeItem(keychainKeys.api)
    // Not after a sign-out meanwhile: that has the last word.
    if (cell.readThrough() === credentials) await secureStore.setItem(keychainKeys.api, entry)
  }
}

/** Should the app be closed during the sign-out, the next start finishes it. */
export async function markSignedOut() {
  await getStoredApiCredentials()
  const held = cell.readThrough()
  if (held) await write(cell.writeThrough({ ...held, signedOut: true }))
}

/** Nobody is signed in until the app starts again; what the phone holds stays as it is. */
export const setCredentialsAside = () => void cell.writeThrough(null)

export async function clearStoredApiCredentials({ bust = false } = {}) {
  cell.writeThrough(null)
  emitNewCredentials(undefined)
  await secureStore.removeItem(keychainKeys.api)
  if (bust && cell.readThrough() === null) cell.bust()
}
