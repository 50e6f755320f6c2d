import type * as phoneBridge from './index.native'

const mockEntries = new Map([
  ['staySignedIn', 'true'],
  ['snapshot', 'large'],
])
const mockRoom = [...mockEntries].flat().join('').length

/** A phone without room for another character. */
jest.mock('@react-native-async-storage/async-storage', () => ({
  getItem: async (key: string) => mockEntries.get(key) ?? null,
  multiRemove: async (keys: string[]) => keys.forEach((key) => mockEntries.delete(key)),
  setItem: async (key: string, text: string) => {
    const others = [...mockEntries].filter(([name]) => name !== key)
    if ([...others, [key, text]].flat().join('').length > mockRoom) throw new Error('database or disk is full')
    mockEntries.set(key, text)
  },
}))

test('a full phone keeps a choice until the app ends or there is room, and the earlier one does not come back', async () => {
  const { keyValueStore } = jest.requireActual<typeof phoneBridge>('./index.native')
  await keyValueStore.setItem('staySignedIn', 'false')
  expect(await keyValueStore.getItem('staySignedIn')).toBe('false')
  expect(mockEntries.get('staySignedIn')).toBe('')

  await expect(keyValueStore.setItem('snapshot', 'x'.repeat(200_000))).rejects.toThrow('full')
  expect(await keyValueStore.getItem('snapshot')).toBe('large')

  await keyValueStore.removeItem('snapshot')
  expect(mockEntries.get('staySignedIn')).toBe('false')
})
