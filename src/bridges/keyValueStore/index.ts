import { pageStorage } from '../pageStorage'
import type { KeyValueStore } from './types'

// The page's storage answers at once, so that a value written while the page closes is kept.
export const keyValueStore: KeyValueStore = {
  getItem: async (key) => pageStorage.getItem(key),
  setItem: async (key, text) => pageStorage.setItem(key, text),
  removeItem: async (key) => pageStorage.removeItem(key),
  multiSet: async (entries) => entries.forEach(([key, text]) => pageStorage.setItem(key, text)),
  multiRemove: async (keys) => keys.forEach(pageStorage.removeItem),
  getAllKeys: async () => pageStorage.keys(),
}
