import type { KeyValueStore } from './types'

// Local storage answers at once, so that a value written while the page closes is kept.
export const keyValueStore: KeyValueStore = {
  getItem: async (key) => localStorage.getItem(key),
  setItem: async (key, text) => localStorage.setItem(key, text),
  removeItem: async (key) => localStorage.removeItem(key),
  multiSet: async (entries) => entries.forEach(([key, text]) => localStorage.setItem(key, text)),
  multiRemove: async (keys) => keys.forEach((key) => localStorage.removeItem(key)),
  getAllKeys: async () => Object.keys(localStorage),
}
