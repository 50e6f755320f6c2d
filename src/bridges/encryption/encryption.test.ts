import { encryption } from '.'

jest.mock('../../../node_modules/expo-crypto/build/aes/ExpoCryptoAES', () => {
  const { default: library } = jest.requireActual('../../../node_modules/expo-crypto/build/aes/ExpoCryptoAES.web')
  // As Android has it.
  library.SealedData.fromCombined = () => {
    throw new Error('Value is a string, expected an Object')
  }
  // As Android 7 and 8 have it.
  const { decryptAsync } = library
  library.decryptAsync = async (...args: unknown[]) => Uint8Array.from([...(await decryptAsync(...args)), 0, 0])
  return { __esModule: true, default: library }
})

test('a sealed text opens with its key alone, on an Android phone, too', async () => {
  const key = await encryption.createKey()
  const sealed = await encryption.encrypt('Está cerrada 🔒', key)
  expect(await encryption.decrypt(sealed, key)).toBe('Está cerrada 🔒')
  await expect(encryption.decrypt(sealed, await encryption.createKey())).rejects.toThrow()
})
