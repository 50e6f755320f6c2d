/** What the browser doesn't keep, because cookies are switched off or it has no room left. */
const unkept = new Map<string, string>()
const storage = openLocalStorage()

/** The browser's local storage; texts that it refuses last until the page is left. */
export const pageStorage = {
  getItem: (key: string) => unkept.get(key) ?? storage?.getItem(key) ?? null,

  setItem: (key: string, text: string) => {
    unkept.set(key, text)
    if (storage && isKept(storage, key, text)) unkept.delete(key)
  },

  removeItem: (key: string) => {
    unkept.delete(key)
    storage?.removeItem(key)
  },

  keys: () => [...new Set([...unkept.keys(), ...Object.keys(storage ?? {})])],
}

function openLocalStorage() {
  try {
    return window.localStorage
  } catch {
    return undefined
  }
}

function isKept(storage: Storage, key: string, text: string) {
  try {
    storage.setItem(key, text)
    return true
  } catch {
    return false
  }
}
