import { AESEncryptionKey, AESSealedData, aesDecryptAsync, aesEncryptAsync } from 'expo-crypto'
import type { Encryption } from './types'

export const encryption: Encryption = {
  createKey: async () => (await AESEncryptionKey.generate()).encoded('base64'),
  encrypt: async (text, key) => {
    const sealed = await aesEncryptAsync(new TextEncoder().encode(text), await AESEncryptionKey.import(key, 'base64'))
    return sealed.combined('base64')
  },
  decrypt: async (sealed, key) => {
    const text = await aesDecryptAsync(AESSealedData.fromCombined(sealed), await AESEncryptionKey.import(key, 'base64'))
    return new TextDecoder().decode(text)
  },
}
