import { secureStore as phoneStore } from '../../bridges/secureStore'
import type { SecureEntry, SecureStoreOptions } from '../../bridges/secureStore/types'
import { within } from '../timeLimit'
import { AsyncQueue } from './AsyncQueue'
import { BiometricsError } from './BiometricsError'
import { decodePassword, encodePassword, KeychainPasswordNotEncodedError } from './passwordCodec'

const queues = new Map<string, AsyncQueue>()

/**
 * While an Android phone asks for its owner it neither gives out nor takes any other entry, and a prompt that couldn't open
 * has no end. What needs no prompt itself is waited for no longer than these milliseconds.
 */
const LIMIT = 5000

/** Should the prompt end after all, the operation is still carried out. */
export class SecureStoreBusyError extends Error {
  name = 'SecureStoreBusyError'
}

/** Runs the operations on an entry in order. */
function inOrder<Result>(server: string, operation: () => Promise<Result>, options?: SecureStoreOptions) {
  const queue = queues.get(server) ?? new AsyncQueue()
  queues.set(server, queue)
  const answer = queue.add(() => operation().catch((error: unknown) => BiometricsError.throw(error)))
  return options?.biometricPrompt === undefined ? within(LIMIT, answer, () => new SecureStoreBusyError()) : answer
}

async function write(server: string, { username, password }: SecureEntry, options?: SecureStoreOptions) {
  const written = await phoneStore.setItem(server, { username, password: encodePassword(password) }, options)
  if (!written) throw new Error(`The secure store refused to write "${server}"`)
}

/** The phone's secure store, with its passwords in the form that this phone keeps unharmed. */
export const secureStore = {
  getItem: (server: string, options?: SecureStoreOptions) => {
    const read = async () => {
      const found = await phoneStore.getItem(server, options)
      if (!found) return false
      try {
        return { ...found, password: decodePassword(found.password) }
      } catch (error) {
        if (!(error instanceof KeychainPasswordNotEncodedError) || !error.safe) throw error
        // Stored before there was an encoded form. It can still be read when this fails, so that nothing is lost.
        await write(server, found, options).catch(() => undefined)
        return found
      }
    }
    return inOrder(server, read, options)
  },

  setItem: (server: string, entry: SecureEntry, options?: SecureStoreOptions) =>
    inOrder(server, () => write(server, entry, options), options),

  /** No prompt holds this up. What was to be written before is removed again in its turn. */
  removeItem(server: string) {
    let hasBegun = false
    const removal = inOrder(server, () => {
      hasBegun = true
      return phoneStore.removeItem(server)
    })
    if (hasBegun) return removal
    removal.catch(() => undefined) // The one at once tells whether it can be removed.
    return phoneStore.removeItem(server)
  },
}
