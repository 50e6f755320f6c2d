let enabled: string[] = []

/** Takes namespaces joined by commas, in place of those enabled before. Lines carry typed values: never in a release. */
export function enableDebug(namespaces: string) {
  if (__DEV__) enabled = namespaces.split(',')
}

export function disableDebug() {
  enabled = []
}

/** Writes to the console while its namespace is enabled. */
export function createDebug(namespace: string) {
  const debug = (action: string, ...message: unknown[]) => {
    if (enabled.includes(namespace)) console.debug(namespace, action, ...message)
  }
  return Object.assign(debug, { extend: (word: string) => createDebug(`${namespace}:${word}`) })
}
