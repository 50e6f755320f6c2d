/**
 * For what must not be made twice, by what it is for: who leaves its screen, comes back before the answer and asks again
 * waits for the same one.
 */
export function createSharedSending<Key, Reply>() {
  const sending = new Map<Key, Promise<Reply>>()
  return (key: Key, send: () => Promise<Reply>) => {
    const sent = sending.get(key) ?? send().finally(() => sending.delete(key))
    sending.set(key, sent)
    return sent
  }
}
