import type { ResidentPinCode } from '../../../utils/unitAccess'
import { findCodes, findLatestCodes } from './findCodes'

const home = { id: 1, code: '615382' }
const community = { id: 2, code: '#2580' }

test.each<[string, string | undefined, { id: number; code: string }[], string[] | undefined]>([
  ['the lock has the new one', '0719', [{ id: 1, code: '0719' }], ['0719']],
  ['it comes before others', '0719', [community, { id: 1, code: '0719' }], ['0719', '#2580']],
  ['the lock has the old one still', '0719', [home, community], undefined],
  ['another code has changed', '0719', [home, { id: 2, code: '#1470' }], undefined],
  ['the list is empty', '0719', [], undefined],
  [
    'a code whose reply got lost has taken its place',
    undefined,
    [community, { id: 1, code: '2718' }],
    ['2718', '#2580'],
  ],
  ['such a code is on its way', undefined, [home, { id: 2, code: '#1470' }], undefined],
])('%s', (_why, code, pins, codes) => {
  const resident = { pin_codes: pins as ResidentPinCode[], mobile: [] }
  expect(findCodes({ resident }, home, code)).toEqual(codes)
})

test('a new code that another phone has replaced is no longer named', () => {
  const resident = { pin_codes: [{ id: 1, code: '8362' }, community] as ResidentPinCode[], mobile: [] }
  expect(findLatestCodes({ resident }, home, '0719')).toEqual(['8362', '#2580'])
})
