import { resetBridges } from '../bridges/fakes'
import { language } from '../bridges/language/fake'
import { getLanguage, localise } from './localeStrings'

const localeStrings = localise(
  { lock: 'Lock', item_position: '{0}, item {1} of {2}' },
  { lock: 'Bloquear', item_position: '{0}, ítem {1} de {2}' },
)

beforeEach(resetBridges)

test.each([
  ['en-GB', 'en-GB', 'Lock'],
  ['es-MX', 'es-MX', 'Bloquear'],
  ['es', 'es', 'Bloquear'],
  ['et-EE', 'en-US', 'Lock'],
])('a phone set to %s reads texts in %s', (tag, shown, text) => {
  language.state.tag = tag
  expect(getLanguage()).toBe(shown)
  expect(localeStrings.lock).toBe(text)
})

test('values stand in the order of the language and are taken as they are', () => {
  const { formatString } = localeStrings
  expect(formatString(localeStrings.item_position, 'Porch {1} $&', 2, 3)).toBe('Porch {1} $&, item 2 of 3')
  language.state.tag = 'es-US'
  expect(formatString(localeStrings.item_position, 0, 2, 3)).toBe('0, ítem 2 de 3')
})

test('what a record lacks leaves its place empty', () => {
  const [missing, odd] = JSON.parse('[null, {}]')
  const { formatString } = localeStrings
  expect(formatString(localeStrings.item_position, missing, odd, 3)).toBe(', item  of 3')
})

test('a key that one language misses does not compile', () => {
  // @ts-expect-error `close` has no Spanish text
  localise({ open: 'Open', close: 'Close' }, { open: 'Abrir' })
  // @ts-expect-error `close` has no English text
  expect(localise({ open: 'Open' }, { open: 'Abrir', close: 'Cerrar' }).close).toBeUndefined()
})
