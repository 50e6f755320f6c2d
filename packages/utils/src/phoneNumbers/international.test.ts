import {
  getCountryName,
  getPhoneMeta,
  transformInputText,
  transformValueToInputValue,
  withoutExtension,
  type CountryKey,
} from './international'

test.each<[string, string, CountryKey, boolean, string, string | undefined]>([
  ['typed digits wait for the rest', '201 555 012', 'UnitedStates', false, '+1201 555 012', undefined],
  ['the last digit brings the groups', '2015550123', 'UnitedStates', false, '+1 201 555 0123', 'UnitedStates'],
  ['a number of a neighbour who shares the code', '4165550123', 'UnitedStates', false, '+1 416 555 0123', 'Canada'],
  ['a zero that is dialled at home only', '020 7946 0958', 'UnitedKingdom', false, '+44 20 7946 0958', 'UnitedKingdom'],
  ['filled in with "+" by a phone', '+44 20 7946 0958', 'UnitedStates', false, '+44 20 7946 0958', 'UnitedKingdom'],
  ['copied from a contact', '\u202a+44 20 7946 0958\u202c', 'Spain', false, '+44 20 7946 0958', 'UnitedKingdom'],
  ['copied so by a phone', '\u202d(201) 555-0123\u202c', 'UnitedStates', false, '+1 201 555 0123', 'UnitedStates'],
  ['pasted with brackets', '(201) 555-0123', 'UnitedStates', true, '+1 201 555 0123', 'UnitedStates'],
  ['pasted with the code but no "+"', '1 201 555 0123', 'UnitedStates', true, '+1 201 555 0123', 'UnitedStates'],
  ['a 1 that is no calling code', '150 1234 5678', 'China', true, '+86 150 1234 5678', 'China'],
  ['a calling code alone is no number', '+1', 'UnitedStates', false, '', undefined],
  ['nor is a blank', ' ', 'UnitedStates', false, '', undefined],
  ['pasted, but no number', '(201) 555', 'UnitedStates', true, '+1201555', undefined],
])('%s', (_why, text, curCountry, pasteEvent, number, country) => {
  expect(transformInputText(text, { curCountry, pasteEvent })).toBe(number)
  const meta = getPhoneMeta(number)
  expect(meta && getCountryName(meta)).toBe(country)
})

test.each([
  ['without its calling code', '+1 201 555 0123', '201 555 0123'],
  ['in groups, however it was stored', '+442079460958', '20 7946 0958'],
  ['with the code that is not the chosen one, until it is complete', '+44207', '+44207'],
  ['nothing of a calling code alone', '+1', ''],
])('a field shows a number %s', (_how, value, shown) => {
  expect(transformValueToInputValue(value, { curCountry: 'UnitedStates' })).toBe(shown)
})

test.each([
  ['+1 201 555 0123 ext. 5', '+1 201 555 0123'],
  ['+1201-555-0123 x', '+1201-555-0123'],
  ['+49 30 123456;ext=78', '+49 30 123456'],
  ['+1 800 FLOWERS', '+1 800 FLOWERS'],
])('of %s a message goes to %s', (text, number) => expect(withoutExtension(text)).toBe(number))
