/**
 * The few operations that the secure store needs of the browser's database; a value may be a key object. Where the
 * browser keeps nothing for this page (a private window, cookies switched off) or has no room left, they last until the
 * page is left.
 */
export async function databaseStore(name: string): Promise<DatabaseStore> {
  try {
    return storeIn(await open(name), name)
  } catch (error) {
    if (isPassing(error)) throw error
    return storeUntilReload()
  }
}

interface DatabaseStore {
  get: (key: string) => Promise<unknown>
  put: (key: string, value: unknown) => Promise<unknown>
  /** Rejects when the key is taken. */
  add: (key: string, value: unknown) => Promise<unknown>
  delete: (key: string) => Promise<unknown>
}

/** Some browsers never answer. A slow one must not pass for that: the resident would seem to be signed out. */
const OPENING_LIMIT = 20_000

const open = (name: string) =>
  new Promise<IDBDatabase>((resolve, reject) => {
    const opening = indexedDB.open(name, 1)
    opening.onupgradeneeded = () => opening.result.createObjectStore(name)
    opening.onsuccess = () => resolve(opening.result)
    opening.onerror = () => reject(opening.error)
    setTimeout(() => reject(new DOMException('The database does not open', 'InvalidStateError')), OPENING_LIMIT)
  })

/** A refusal holds for good; after a fault of the disk the next try may succeed. */
const isPassing = (error: unknown) =>
  error instanceof DOMException && !['SecurityError', 'InvalidStateError'].includes(error.name)

function storeUntilReload(): DatabaseStore {
  const values = new Map<string, unknown>()
  return {
    get: async (key) => values.get(key),
    put: async (key, value) => values.set(key, value),
    add: async (key, value) => values.set(key, value),
    delete: async (key) => values.delete(key),
  }
}

function storeIn(database: IDBDatabase, name: string): DatabaseStore {
  const run = <Result>(mode: IDBTransactionMode, operation: (store: IDBObjectStore) => IDBRequest<Result>) =>
    new Promise<Result>((resolve, reject) => {
      const transaction = database.transaction(name, mode)
      const request = operation(transaction.objectStore(name))
      transaction.oncomplete = () => resolve(request.result)
      transaction.onabort = () => reject(transaction.error)
    })

  const unkept = new Map<string, unknown>()
  const write = async (key: string, value: unknown, operation: (store: IDBObjectStore) => IDBRequest) => {
    try {
      await run('readwrite', operation)
      unkept.delete(key)
    } catch (error) {
      if (!(error instanceof DOMException && error.name === 'QuotaExceededError')) throw error
      unkept.set(key, value)
      // What it replaces must not come back: it may be the session of somebody who has signed out.
      await run('readwrite', (store) => store.delete(key))
    }
  }

  return {
    get: async (key) => unkept.get(key) ?? run('readonly', (store) => store.get(key)),
    put: (key, value) => write(key, value, (store) => store.put(value, key)),
    add: (key, value) => write(key, value, (store) => store.add(value, key)),
    delete: (key) => {
      unkept.delete(key)
      return run('readwrite', (store) => store.delete(key))
    },
  }
}
