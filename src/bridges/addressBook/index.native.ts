import { Fields, getContactsAsync } from 'expo-contacts/legacy'
import type { AddressBook } from './types'

export type { ContactEmailAddress, ContactPhoneNumber, PhoneContact } from './types'

/** How Android phones spell a missing name. */
const NO_NAME = 'null null'

export const addressBook: AddressBook = {
  getContacts: async () => {
    // Names come with every contact.
    const { data } = await getContactsAsync({ fields: [Fields.PhoneNumbers, Fields.Emails] })
    return data.map(({ id, name, firstName = '', lastName = '', phoneNumbers = [], emails = [] }) => ({
      displayName: name && name !== NO_NAME ? name : '',
      givenName: firstName,
      familyName: lastName,
      phoneNumbers: phoneNumbers.flatMap(({ label, number, isPrimary }) =>
        number ? { label, number, isDefault: Boolean(isPrimary) } : [],
      ),
      emailAddresses: emails.flatMap(({ label, email, isPrimary }) =>
        email ? { label, email, isDefault: Boolean(isPrimary) } : [],
      ),
      id,
    }))
  },
}
