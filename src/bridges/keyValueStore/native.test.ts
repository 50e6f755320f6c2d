import type * as phoneBridge from './index.native'

const mockEntries = new Map([
  ['staySignedIn', 'true'],
  ['snapshot', 'large'],
])
let mockRoom = [...mockEntries].flat().join('').length
const mockMostRead = 2_000_000

/** A phone without room for another character, which reads no entry of more than 2 MB. */
jest.mock('@react-native-async-storage/async-storage', () => {
  const multiSet = async (entries: [string, string][]) => {
    const stored = new Map([...mockEntries, ...entries])
    if ([...stored].flat().join('').length > mockRoom) throw new Error('database or disk is full')
    entries.forEach(([key, text]) => mockEntries.set(key, text))
  }
  return {
    getItem: async (key: string) => {
      const text = mockEntries.get(key) ?? null
      if (text && text.length > mockMostRead) throw new Error('Row too big to fit into CursorWindow')
      return text
    },
    multiRemove: async (keys: string[]) => keys.forEach((key) => mockEntries.delete(key)),
    multiSet,
    setItem: (key: string, text: string) => multiSet([[key, text]]),
  }
})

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

test('a long text can be read again, and nothing of it stays when a shorter one replaces it or it is removed', async () => {
  const { keyValueStore } = jest.requireActual<typeof phoneBridge>('./index.native')
  mockRoom = 6_000_000
  mockEntries.clear()
  const long = Array.from({ length: 300_000 }, (_, index) => String(index).padStart(10)).join('')
  for (const text of [long, long.slice(0, 1_000_000), 'short', long]) {
    await keyValueStore.setItem('snapshot', text)
    expect((await keyValueStore.getItem('snapshot')) === text).toBe(true)
    expect([...mockEntries.values()].join('') === text).toBe(true)
  }
  await keyValueStore.removeItem('snapshot')
  expect(mockEntries.size).toBe(0)
})
