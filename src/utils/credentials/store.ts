import { crashReporting } from '../../bridges/crashReporting'
import { createMemoryCell } from '../memoryCell'
import { secureStore } from '../secureStore'
import { keychainKeys } from '../storage'
import { emitNewCredentials } from './announcements'
import { isApiCredentials, type ApiCredentials } from './types'

/** Null: read, and nobody is signed in. */
const cell = createMemoryCell<ApiCredentials | null>()
let pendingRead: Promise<ApiCredentials | undefined> | undefined
let secondWriteSpent = false

/** The next read goes to the secure store. */
export const { bust } = cell

export async function getStoredApiCredentials() {
  const held = cell.readThrough()
  if (held !== undefined) return held ?? undefined
  pendingRead ??= read().finally(() => {
    pendingRead = undefined
  })
  return pendingRead
}

async function read() {
  try {
    const entry = await secureStore.getItem(keychainKeys.api)
    const stored = entry ? parse(entry.password) : null
    // A sign-in or a sign-out during the read knows better.
    const held = cell.readThrough()
    return (held === undefined ? cell.writeThrough(stored) : held) ?? undefined
  } catch (error) {
    console.warn('Failed to get credentials from Keychain in getStoredApiCredentials:', error)
    crashReporting.captureException(error)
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
  await write(credentials)
}

async function write(credentials: ApiCredentials) {
  const entry = { username: keychainKeys.api, password: JSON.stringify(credentials) }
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

export async function clearStoredApiCredentials({ bust = false } = {}) {
  cell.writeThrough(null)
  emitNewCredentials(undefined)
  await secureStore.removeItem(keychainKeys.api)
  if (bust && cell.readThrough() === null) cell.bust()
}
