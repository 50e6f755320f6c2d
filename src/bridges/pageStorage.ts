interface PageStorage {
  getItem: (key: string) => string | null
  setItem: (key: string, text: string) => void
  removeItem: (key: string) => void
  keys: () => string[]
}

/** The browser's local storage; where it is refused (cookies switched off), texts last until the page is left. */
export const pageStorage = openLocalStorage() ?? storageUntilReload()

function openLocalStorage(): PageStorage | undefined {
  try {
    const storage = window.localStorage
    return {
      getItem: (key) => storage.getItem(key),
      setItem: (key, text) => storage.setItem(key, text),
      removeItem: (key) => storage.removeItem(key),
      keys: () => Object.keys(storage),
    }
  } catch {
    return undefined
  }
}

function storageUntilReload(): PageStorage {
  const texts = new Map<string, string>()
  return {
    getItem: (key) => texts.get(key) ?? null,
    setItem: (key, text) => void texts.set(key, text),
    removeItem: (key) => void texts.delete(key),
    keys: () => [...texts.keys()],
  }
}
