import AsyncStorage from '@react-native-async-storage/async-storage'
import { Platform } from 'react-native'
import type { KeyValueStore } from './types'

/** What a full phone doesn't keep: it lasts until the app ends, or finds room when another text goes. */
const unkept = new Map<string, string>()

/** Longer ones are copies of the platform's data and not worth the memory: their writer hears that there is no room. */
const LONGEST_UNKEPT = 100_000

/**
 * Android stores an entry of more than 2 MB, but never reads it again: there a longer text lies in parts, and ends with the
 * first that isn't full. An iPhone keeps each text in a file of its own.
 */
const PART = Platform.OS === 'ios' ? Number.MAX_SAFE_INTEGER : 500_000
/** For more there is no room in Android's store. */
const MOST_PARTS = Platform.OS === 'ios' ? 1 : 16

export const keyValueStore: KeyValueStore = {
  getItem: async (key) => unkept.get(key) ?? read(key),
  setItem: write,
  removeItem: (key) => remove([key]),
  multiSet: async (entries) => void (await Promise.all(entries.map((entry) => write(...entry)))),
  multiRemove: remove,
  getAllKeys: async () => [...new Set([...unkept.keys(), ...(await AsyncStorage.getAllKeys())])],
}

const partName = (key: string, index: number) => (index ? `${key} (${index + 1})` : key)

const partNames = (key: string, first = 0) =>
  Array.from({ length: MOST_PARTS - first }, (_, index) => partName(key, first + index))

async function read(key: string) {
  let text = await AsyncStorage.getItem(key)
  for (let part = text, index = 1; part?.length === PART; index++) {
    part = await AsyncStorage.getItem(partName(key, index))
    text += part ?? ''
  }
  return text
}

async function store(key: string, text: string) {
  const parts: [string, string][] = []
  for (let start = 0; start <= text.length; start += PART) {
    parts.push([partName(key, parts.length), text.slice(start, start + PART)])
  }
  await AsyncStorage.multiSet(parts) // All or none.
  // What a longer text before this one has left over.
  if (parts.length < MOST_PARTS) await AsyncStorage.multiRemove(partNames(key, parts.length))
}

async function write(key: string, text: string) {
  unkept.set(key, text)
  const isLatest = () => unkept.get(key) === text
  try {
    await store(key, text)
    if (isLatest()) unkept.delete(key)
  } catch (error) {
    if (text.length > LONGEST_UNKEPT) {
      if (isLatest()) unkept.delete(key)
      throw error
    }
    // What has been replaced must not come back with the next start. Its empty place tells that there was something.
    const stored = await AsyncStorage.getItem(key)
    if (stored && stored !== text && isLatest()) await AsyncStorage.setItem(key, '')
  }
}

async function remove(keys: readonly string[]) {
  keys.forEach((key) => unkept.delete(key))
  await AsyncStorage.multiRemove(keys.flatMap((key) => partNames(key)))
  await Promise.all([...unkept].map((entry) => write(...entry)))
}
