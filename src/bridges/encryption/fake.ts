import type { Encryption } from './types'

let keys = 0

/** Seals nothing, but opens only with the right key. */
export const encryption: Encryption = {
  createKey: async () => `key ${++keys}`,
  encrypt: async (text, key) => JSON.stringify([key, text]),
  decrypt: async (sealed, key) => {
    const [sealedWith, text] = JSON.parse(sealed) as [string, string]
    if (sealedWith !== key) throw new Error('Sealed with another key')
    return text
  },
}
