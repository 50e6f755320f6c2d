import { keepTrying } from '@habitra/utils'
import { useEffect, useRef, useState } from 'react'
import type { Schema } from 'yup'
import { keyValueStore } from '../../bridges/keyValueStore'

export type Change<Value> = (old: Value) => Value

export interface ConcurrentStore<Value> {
  get: () => Promise<Value>
  /** Resolves, once the change is stored, with the value that was stored last. */
  update: (change: Change<Value>) => Promise<Value>
}

interface PhoneStore<Value> extends ConcurrentStore<Value> {
  /** Fails when the phone doesn't give the value out, where `get` gives the default. */
  read: () => Promise<Value>
}

interface StoreOptions<Value> {
  key: string
  /**
   * Checks what is stored; a value that fails counts as absent, fields that the schema doesn't name are dropped.
   * A function loads it once there is something to check.
   */
  schema?: Schema<Value> | (() => Promise<Schema<Value>>)
  default: Value | (() => Promise<Value>)
}

const stores = new Map<string, unknown>()

/**
 * A stored record that several screens change: one write runs at a time, and changes made meanwhile go together into
 * the next, in their order. There is one store for each key, made by whoever asks first.
 */
export function concurrentAsyncStorage<Value>(options: StoreOptions<Value>): PhoneStore<Value> {
  const store = (stores.get(options.key) ?? createStore(options)) as PhoneStore<Value>
  stores.set(options.key, store)
  return store
}

/** The next call for a key makes a new store; those handed out go on working. */
export const clearStores = () => stores.clear()

interface Update<Value> {
  change: Change<Value>
  stored: boolean
}

function createStore<Value>({ key, schema, default: fallback }: StoreOptions<Value>): PhoneStore<Value> {
  let committed: { value: Value } | undefined
  let loading: Promise<{ value: Value }> | undefined
  let pending: Update<Value>[] = []
  let batch: Promise<Value> | undefined

  const getDefault = async () => (fallback instanceof Function ? fallback() : fallback)

  async function read() {
    const text = await keyValueStore.getItem(key)
    const value = text === null ? await getDefault() : await parse(text)
    committed = { value }
    return committed
  }

  async function parse(text: string) {
    // Without a network its script may not come yet. The default would stand in for a value that is there.
    const rules = typeof schema === 'function' ? await keepTrying(schema) : schema
    try {
      const stored: unknown = JSON.parse(text)
      if (!rules) return stored as Value
      await rules.validate(stored, { strict: true })
      return rules.cast(stored, { stripUnknown: true }) as Value
    } catch (error) {
      console.warn(`Failed to validate data retrieved from AsyncStorage for key ${key}:`, error)
      return getDefault()
    }
  }

  /** A read that fails is tried again by the next caller: nothing may be written over a value that nobody has seen. */
  async function load() {
    if (committed) return committed
    loading ??= read().finally(() => {
      loading = undefined
    })
    return loading
  }

  async function writePending() {
    let unstored: Update<Value>[] = []
    try {
      let { value } = await load()
      while (pending.length > 0) {
        const updates = pending
        pending = []
        unstored = [...unstored, ...updates]
        value = updates.reduce((old, { change }) => change(old), value)
        try {
          await keyValueStore.setItem(key, JSON.stringify(value))
        } catch (error) {
          if (pending.length > 0) continue // The next write carries these changes, too.
          throw error
        }
        committed = { value }
        unstored.forEach((update) => (update.stored = true))
        unstored = []
      }
      return value
    } catch (error) {
      pending = [] // Whoever waits for one of them hears of the failure.
      throw error
    } finally {
      batch = undefined
    }
  }

  async function readLatest() {
    await batch?.catch(() => undefined) // The failure is for whoever made the change.
    return (await load()).value
  }

  return {
    get: () => readLatest().catch(getDefault),
    read: readLatest,

    update: async (change) => {
      const update = { change, stored: false }
      pending.push(update)
      // Deferred, so that `batch` is assigned before `writePending` clears it.
      batch ??= Promise.resolve().then(writePending)
      try {
        return await batch
      } catch (error) {
        if (update.stored && committed) return committed.value
        throw error
      }
    },
  }
}

/**
 * The stored value, undefined until it has been read, and a function that changes it. The view shows its own changes at
 * once, and those of other views when it is opened again.
 */
export function useConcurrentAsyncStorage<Value>(store: ConcurrentStore<Value>) {
  const [value, setValue] = useState<{ current: Value }>()
  const firstRead = useRef<Promise<void>>(undefined)

  useEffect(() => {
    let mounted = true
    firstRead.current = store.get().then((current) => {
      if (mounted) setValue({ current })
    })
    return () => {
      mounted = false
    }
  }, [store])

  const update = async (change: Change<Value>) => {
    await firstRead.current
    setValue((old) => old && { current: change(old.current) })
    try {
      return await store.update(change)
    } catch (error) {
      setValue({ current: await store.get() })
      throw error
    }
  }

  return [value?.current, update] as const
}
