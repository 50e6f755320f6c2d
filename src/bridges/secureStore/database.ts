/** The few operations that the secure store needs of the browser's database; a value may be a key object. */
export async function databaseStore(name: string) {
  const database = await new Promise<IDBDatabase>((resolve, reject) => {
    const opening = indexedDB.open(name, 1)
    opening.onupgradeneeded = () => opening.result.createObjectStore(name)
    opening.onsuccess = () => resolve(opening.result)
    opening.onerror = () => reject(opening.error)
  })

  const run = <Result>(mode: IDBTransactionMode, operation: (store: IDBObjectStore) => IDBRequest<Result>) =>
    new Promise<Result>((resolve, reject) => {
      const transaction = database.transaction(name, mode)
      const request = operation(transaction.objectStore(name))
      transaction.oncomplete = () => resolve(request.result)
      transaction.onabort = () => reject(transaction.error)
    })

  return {
    get: (key: string): Promise<unknown> => run('readonly', (store) => store.get(key)),
    put: (key: string, value: unknown) => run('readwrite', (store) => store.put(value, key)),
    /** Rejects when the key is taken. */
    add: (key: string, value: unknown) => run('readwrite', (store) => store.add(value, key)),
    delete: (key: string) => run('readwrite', (store) => store.delete(key)),
  }
}
