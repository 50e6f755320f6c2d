import { wait } from '@habitra/utils'
import { getDefaultStore } from 'jotai'
import { isSignInUnkeptAtom } from '../../app/store/atoms/authentication'
import { crashReporting } from '../../bridges/crashReporting'
import { createMemoryCell } from '../memoryCell'
import {
  KeychainPasswordDecodeError,
  KeychainPasswordNotEncodedError,
  secureStore,
  SecureStoreBusyError,
} from '../secureStore'
import { keychainKeys } from '../storage'
import { emitNewCredentials } from './announcements'
import { UnreadableCredentialsError } from './errors'
import { isApiCredentials, type ApiCredentials } from './types'

/** A phone's secure store can be out of reach for a moment. A start waits for it as long as for a missing network. */
const ATTEMPTS = 20
const PAUSE = 500

const store = getDefaultStore()

/** Null: read, and nobody is signed in. */
const cell = createMemoryCell<ApiCredentials | null>()
let pendingRead: Promise<ApiCredentials | undefined> | undefined
/** The phone hasn't taken them: they last until the app ends. */
let unkept: ApiCredentials | undefined

/** The next read goes to the secure store, unless that lacks what is held. */
export function bust() {
  if (cell.readThrough() !== unkept) cell.bust()
}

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

/** Waits for the phone, but not for its consent: what it doesn't take lasts until the app ends. */
export async function setStoredApiCredentials(credentials: ApiCredentials) {
  cell.writeThrough(credentials)
  emitNewCredentials(credentials)
  unkept = credentials
  try {
    await write(credentials)
  } catch (error) {
    // It takes them as soon as it has asked for its owner.
    if (error instanceof SecureStoreBusyError) return
    console.warn(`Failed to store credentials: ${error}`)
    void writeLater(credentials)
  }
}

async function write(credentials: ApiCredentials) {
  const password = JSON.stringify(credentials)
  await secureStore.setItem(keychainKeys.api, { username: keychainKeys.api, password })
  if (unkept === credentials) unkept = undefined
  store.set(isSignInUnkeptAtom, false)
}

/** Keeps trying: the tokens on the phone are no longer accepted, so the next start would end the session. */
async function writeLater(credentials: ApiCredentials) {
  for (let attempt = 1; attempt < ATTEMPTS; attempt++) {
    await wait(PAUSE)
    // Not after a sign-out meanwhile: that has the last word.
    if (cell.readThrough() !== credentials) return
    try {
      return await write(credentials)
    } catch {
      // A damaged entry takes nothing new. Nor must what is replaced come back: it may be another resident's.
      await secureStore.removeItem(keychainKeys.api).catch(() => undefined)
    }
  }
  store.set(isSignInUnkeptAtom, true)
}

/** Should the app be closed during the sign-out, the next start finishes it. */
export async function markSignedOut() {
  await getStoredApiCredentials()
  const held = cell.readThrough()
  if (!held) return
  // Without the mark nobody must be signed in at the next start.
  const remove = () => secureStore.removeItem(keychainKeys.api)
  await write(cell.writeThrough({ ...held, signedOut: true })).catch(remove)
}

/** Nobody is signed in until the app starts again; what the phone holds stays as it is. */
export const setCredentialsAside = () => void cell.writeThrough(null)

export async function clearStoredApiCredentials({ bust = false } = {}) {
  cell.writeThrough(null)
  emitNewCredentials(undefined)
  store.set(isSignInUnkeptAtom, false)
  await secureStore.removeItem(keychainKeys.api)
  if (bust && cell.readThrough() === null) cell.bust()
}
