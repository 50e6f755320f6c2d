import type { Files } from './types'

export const files: Files = {
  saveText: async (name, text) => {
    const url = URL.createObjectURL(new Blob([text], { type: 'text/plain' }))
    Object.assign(document.createElement('a'), { href: url, download: name }).click()
    // The browser reads it a moment later.
    setTimeout(() => URL.revokeObjectURL(url), 10_000)
  },
}
