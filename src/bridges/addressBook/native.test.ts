import type * as phoneBridge from './index.native'

const mockGetContacts = jest.fn()
jest.mock('expo-contacts/legacy', () => ({ Fields: {}, getContactsAsync: mockGetContacts }))

test('contacts with gaps are readable, and keep their default number', async () => {
  const number = { label: 'mobile', number: '(555) 010-0199', isPrimary: 1 }
  mockGetContacts.mockResolvedValue({
    data: [
      { id: '1', name: 'Ann Zed', firstName: 'Ann', lastName: 'Zed', phoneNumbers: [{ label: 'home' }, number] },
      { id: '2', name: 'null null', emails: [{ label: 'work', email: 'office@example.com' }] },
    ],
  })
  const { addressBook } = jest.requireActual<typeof phoneBridge>('./index.native')
  expect(await addressBook.getContacts()).toEqual([
    {
      id: '1',
      displayName: 'Ann Zed',
      givenName: 'Ann',
      familyName: 'Zed',
      phoneNumbers: [{ label: 'mobile', number: '(555) 010-0199', isDefault: true }],
      emailAddresses: [],
    },
    {
      id: '2',
      displayName: '',
      givenName: '',
      familyName: '',
      phoneNumbers: [],
      emailAddresses: [{ label: 'work', email: 'office@example.com', isDefault: false }],
    },
  ])
})
