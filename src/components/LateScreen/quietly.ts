declare global {
  /** Tells the page that nobody waits for what it is asked to load: see `scripts/page.ts`. */
  var isLoadingAhead: boolean | undefined
}

/** Loads without leaving the page for a new version, should there be one. */
export function quietly(load: () => unknown) {
  globalThis.isLoadingAhead = true
  try {
    return load()
  } finally {
    globalThis.isLoadingAhead = false
  }
}
