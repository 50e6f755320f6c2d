import { isValidDateInput, isValidTimeInput, USToISODateString } from './dateInput'

test.each([
  ['02/29/2024', undefined, true],
  ['02/30/2024', undefined, false],
  ['2024-02-29', undefined, false],
  ['2023-02-29', 'yyyy-mm-dd', false],
  ['29/02/2024', 'dd/mm/yyyy', true],
  ['', undefined, false],
] as const)('%s read as %s', (text, format, valid) => {
  expect(isValidDateInput(text, format)).toBe(valid)
})

test('a typed time has two-digit hours up to 12', () => {
  const times = ['12:59 PM', '00:30 am', '13:00 PM', '12:60 PM', '1:00 PM', '01:00']
  expect(times.filter(isValidTimeInput)).toEqual(['12:59 PM', '00:30 am'])
})

test('a US date becomes an ISO date', () => {
  expect(USToISODateString('on 12/31/2024.')).toBe('2024-12-31')
  expect(USToISODateString('12/45/2024')).toBeUndefined()
})
