/** What the browser doesn't keep, because cookies are switched off or it has no room left. */
const unkept = new Map<string, string>()
const storage = openLocalStorage()

/** The browser's local storage; texts that it refuses last until the page is left, or find room when another goes. */
export const pageStorage = {
  getItem: (key: string) => unkept.get(key) ?? storage?.getItem(key) ?? null,

  setItem: (key: string, text: string) => {
    unkept.set(key, text)
    keep()
  },

  removeItem: (key: string) => {
    unkept.delete(key)
    storage?.removeItem(key)
    keep()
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

function keep() {
  unkept.forEach((text, key) => {
    try {
      storage?.setItem(key, text)
      if (storage) unkept.delete(key)
    } catch {
      // What has been replaced must not come back with the next page. Its empty place tells that there was something.
      if (storage?.getItem(key)) storage.setItem(key, '')
    }
  })
}
