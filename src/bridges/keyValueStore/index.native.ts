import AsyncStorage from '@react-native-async-storage/async-storage'
import type { KeyValueStore } from './types'

/** What a full phone doesn't keep: it lasts until the app ends, or finds room when another text goes. */
const unkept = new Map<string, string>()

/** Longer ones are copies of the platform's data and not worth the memory: their writer hears that there is no room. */
const LONGEST_UNKEPT = 100_000

export const keyValueStore: KeyValueStore = {
  getItem: async (key) => unkept.get(key) ?? AsyncStorage.getItem(key),
  setItem: write,
  removeItem: (key) => remove([key]),
  multiSet: async (entries) => void (await Promise.all(entries.map((entry) => write(...entry)))),
  multiRemove: remove,
  getAllKeys: async () => [...new Set([...unkept.keys(), ...(await AsyncStorage.getAllKeys())])],
}

async function write(key: string, text: string) {
  unkept.set(key, text)
  const isLatest = () => unkept.get(key) === text
  try {
    await AsyncStorage.setItem(key, text)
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
  await AsyncStorage.multiRemove([...keys])
  await Promise.all([...unkept].map((entry) => write(...entry)))
}
