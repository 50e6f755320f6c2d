import { answer, record } from '../standIn'
import { databaseStore } from './database'
import type { SecureEntry, SecureStore } from './types'

const KEY = 'key'
const entryKey = (server: string) => `entry ${server}`

interface SealedEntry {
  iv: Uint8Array<ArrayBuffer>
  sealed: ArrayBuffer
}

/** Entries are sealed with a key that the browser keeps and gives to nobody, not even to this page. */
const sealedStore: SecureStore = {
  getSupportedBiometryType: async () => answer('biometryType') ?? null,

  getItem: async (server, options) => {
    const { store, key } = await vault()
    const found = (await store.get(entryKey(server))) as SealedEntry | undefined
    if (!found) return false
    if (options?.biometricPrompt !== undefined) recogniseOwner(options.biometricPrompt)
    const text = await crypto.subtle.decrypt(algorithm(server, found.iv), key, found.sealed)
    return JSON.parse(new TextDecoder().decode(text)) as SecureEntry
  },

  setItem: async (server, { username, password }) => {
    const { store, key } = await vault()
    const iv = crypto.getRandomValues(new Uint8Array(12))
    const text = new TextEncoder().encode(JSON.stringify({ username, password }))
    const entry: SealedEntry = { iv, sealed: await crypto.subtle.encrypt(algorithm(server, iv), key, text) }
    await store.put(entryKey(server), entry)
    return true
  },

  removeItem: async (server) => {
    const { store } = await vault()
    await store.delete(entryKey(server))
  },
}

const unsealed = new Map<string, SecureEntry>()

/** Without cryptography nothing secret is written to disk: the resident signs in again after a reload. */
const storeUntilReload: SecureStore = {
  getSupportedBiometryType: async () => null,
  getItem: async (server) => unsealed.get(server) ?? false,
  setItem: async (server, entry) => Boolean(unsealed.set(server, entry)),
  removeItem: async (server) => void unsealed.delete(server),
}

// Browsers offer cryptography only to https and localhost pages.
export const secureStore = isSecureContext ? sealedStore : storeUntilReload

/** The server is part of the seal: an entry moved under another name doesn't open. */
const algorithm = (server: string, iv: Uint8Array<ArrayBuffer>) => ({
  name: 'AES-GCM',
  iv,
  additionalData: new TextEncoder().encode(server),
})

let opened: ReturnType<typeof openVault> | undefined

function vault() {
  opened ??= openVault().catch((error: unknown) => {
    opened = undefined
    throw error
  })
  return opened
}

async function openVault() {
  const store = await databaseStore('secure-store')
  const stored = await store.get(KEY)
  if (stored) return { store, key: stored as CryptoKey }
  const made = await crypto.subtle.generateKey({ name: 'AES-GCM', length: 256 }, false, ['encrypt', 'decrypt'])
  // Another tab may have been first: its key is the one.
  await store.add(KEY, made).catch(() => undefined)
  return { store, key: (await store.get(KEY)) as CryptoKey }
}

function recogniseOwner(title: string) {
  record('secureStore.biometricPrompt', { title })
  if (answer('biometricPrompt') === 'cancelled') {
    throw Object.assign(new Error('The prompt was cancelled'), { code: 'E_AUTH_CANCELED' })
  }
}
