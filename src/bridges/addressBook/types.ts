export interface AddressBook {
  /** Everybody in it, in no order. Fails without the permission, and when it can't be read. */
  getContacts: () => Promise<PhoneContact[]>
}

/** A text that a contact lacks is empty. */
export interface PhoneContact {
  displayName: string
  givenName: string
  familyName: string
  phoneNumbers: ContactPhoneNumber[]
  emailAddresses: ContactEmailAddress[]
  id: string
}

export interface ContactPhoneNumber {
  label: string
  /** As it was typed, with its brackets and dashes. */
  number: string
  isDefault?: boolean
}

export interface ContactEmailAddress {
  label: string
  email: string
  isDefault?: boolean
}
