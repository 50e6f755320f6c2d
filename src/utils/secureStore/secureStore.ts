import { secureStore as phoneStore } from '../../bridges/secureStore'
import type { SecureEntry, SecureStoreOptions } from '../../bridges/secureStore/types'
import { AsyncQueue } from './AsyncQueue'
import { BiometricsError } from './BiometricsError'
import { decodePassword, encodePassword, KeychainPasswordNotEncodedError } from './passwordCodec'

const queues = new Map<string, AsyncQueue>()

/** Runs the operations on an entry in order. A prompt that waits for its answer holds up no other entry. */
function inOrder<Result>(server: string, operation: () => Promise<Result>) {
  const queue = queues.get(server) ?? new AsyncQueue()
  queues.set(server, queue)
  return queue.add(() => operation().catch((error: unknown) => BiometricsError.throw(error)))
}

async function write(server: string, { username, password }: SecureEntry, options?: SecureStoreOptions) {
  const written = await phoneStore.setItem(server, { username, password: encodePassword(password) }, options)
  if (!written) throw new Error(`The secure store refused to write "${server}"`)
}

/** The phone's secure store, with its passwords in the form that this phone keeps unharmed. */
export const secureStore = {
  getItem: (server: string, options?: SecureStoreOptions) =>
    inOrder(server, async () => {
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
    }),

  setItem: (server: string, entry: SecureEntry, options?: SecureStoreOptions) =>
    inOrder(server, () => write(server, entry, options)),

  removeItem: (server: string) => inOrder(server, () => phoneStore.removeItem(server)),
}
