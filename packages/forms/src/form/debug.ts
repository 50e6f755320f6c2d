let enabled: string[] = []

/** Takes namespaces joined by commas, in place of those enabled before. Lines carry typed values: never in a release. */
export function enableDebug(namespaces: string) {
  if (!__DEV__) return
  enabled = namespaces.split(',')
  console.log('Forms Debug enabled. Enabled verbose logs in chrome console to see logs.')
}

export function disableDebug() {
  enabled = []
}

function createDebug(namespace: string) {
  const debug = (action: string, ...message: unknown[]) => {
    if (enabled.includes(namespace)) console.debug(namespace, action, ...message)
  }
  return Object.assign(debug, { extend: (word: string) => createDebug(`${namespace}:${word}`) })
}

export const debugForms = createDebug('te:forms')
export const debugFormsState = debugForms.extend('state')
