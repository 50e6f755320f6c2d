import { settings } from '../../utils/settings'
import { isUpdateRequired } from './isUpdateRequired'

beforeAll(() => {
  settings.appVersion = '4.9.2'
})

test.each([
  ['the same version is new enough', '4.9.2', false],
  ['numbers are compared, not texts', '4.10.0', true],
  ['a later pre-release counts', '4.9.3-beta.1', true],
  ['a pre-release of this very version is older', '4.9.2-rc.1', false],
  ['a leading v and blanks are read over', ' v5.0.0 ', true],
  ['two numbers are no version', '5.0', false],
  ['nor is one with a leading zero', '5.01.0', false],
  ['a word is none either', 'latest', false],
  ['a record can lack it', undefined, false],
])('%s', (_why, minimum_required_version, expected) => {
  expect(isUpdateRequired({ minimum_required_version })).toBe(expected)
})

test('without a record nobody is locked out', () => expect(isUpdateRequired(undefined)).toBe(false))
