import { fakeState } from '../fakes'
import type { AddressBook, PhoneContact } from './types'

export type { ContactEmailAddress, ContactPhoneNumber, PhoneContact } from './types'

/** Without `contacts` it can't be read. */
const state = fakeState(() => ({ contacts: [] as PhoneContact[] | undefined }))

export const addressBook: AddressBook & { state: typeof state } = {
  state,
  getContacts: async () => {
    if (!state.contacts) throw new Error('The address book cannot be read')
    return state.contacts
  },
}
