import type * as PageStorage from './pageStorage'

const entries = new Map([
  ['staySignedIn', 'true'],
  ['snapshot', 'large'],
])
const room = 'staySignedIn'.length + 'true'.length + 'snapshot'.length + 'large'.length

/** A browser without room for another character. */
const localStorage = {
  getItem: (key: string) => entries.get(key) ?? null,
  removeItem: (key: string) => void entries.delete(key),
  setItem: (key: string, text: string) => {
    const others = [...entries].filter(([name]) => name !== key)
    if ([...others, [key, text]].flat().join('').length > room) throw new Error('QuotaExceededError')
    entries.set(key, text)
  },
}

test('what is replaced in a full browser does not come back, and the new text is kept as soon as there is room', () => {
  Object.assign(window, { localStorage })
  const { pageStorage } = jest.requireActual<typeof PageStorage>('./pageStorage')
  pageStorage.setItem('staySignedIn', 'false')
  expect(pageStorage.getItem('staySignedIn')).toBe('false')
  expect(entries.get('staySignedIn')).toBe('')
  pageStorage.removeItem('snapshot')
  expect(entries.get('staySignedIn')).toBe('false')
})
