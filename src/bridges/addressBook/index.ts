import { answer } from '../standIn'
import type { AddressBook } from './types'

export type { ContactEmailAddress, ContactPhoneNumber, PhoneContact } from './types'

export const addressBook: AddressBook = {
  getContacts: async () => {
    const contacts = answer('contacts')
    if (!contacts) throw new Error('A browser has no address book')
    return contacts
  },
}
