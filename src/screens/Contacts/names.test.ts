import type { ImportedContact } from '../../utils/contacts'
import { compareContacts, contactDisplayName, contactSortableName, getFirstLetter } from './names'

const mockSystem = jest.fn(() => 'android')
jest.mock('@habitra/utils', () => ({
  ...jest.requireActual<object>('@habitra/utils'),
  getPhoneSystem: () => mockSystem(),
}))

const contact = (known: Partial<ImportedContact> = {}): ImportedContact => ({
  displayName: '',
  givenName: '',
  familyName: '',
  phoneNumbers: [],
  emailAddresses: [],
  id: '1',
  ...known,
})
const named = (givenName: string, familyName: string) =>
  contact({ id: givenName, displayName: `${givenName} ${familyName}`, givenName, familyName })

const phoneNumbers = [{ label: 'mobile', number: '+1 (555) 010-0199' }]
const emailAddresses = [{ label: 'work', email: 'Office@Example.com' }]

test.each([
  ['its own', contact({ displayName: 'Doc', givenName: 'Ann', familyName: 'Zed' }), 'Doc'],
  ['both names', contact({ givenName: 'Ann', familyName: 'Zed' }), 'Ann Zed'],
  ['the only name', contact({ familyName: 'Zed', emailAddresses }), 'Zed'],
  ['the address before the number', contact({ phoneNumbers, emailAddresses }), 'Office@Example.com'],
  ['the number', contact({ phoneNumbers }), '+1 (555) 010-0199'],
  ['nothing', contact(), ''],
])('a contact is shown by %s', (_what, shown, name) => {
  expect(contactDisplayName(shown)).toBe(name)
})

test('contacts are in the order of the phone’s own address book', () => {
  const contacts = [named('Bob', 'Young'), contact({ id: 'office', emailAddresses }), named('Ann', 'Zed')]
  const order = () => contacts.toSorted(compareContacts).map(({ id }) => id)
  expect(order()).toEqual(['Ann', 'Bob', 'office'])
  mockSystem.mockReturnValue('ios')
  expect(order()).toEqual(['office', 'Bob', 'Ann'])
  expect(contactSortableName(named('Ann', 'Zed'))).toBe('zedann')
  expect(getFirstLetter(named('Ann', 'Zed'))).toBe('Z')
})
