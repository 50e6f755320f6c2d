/** A contact that the resident has copied from the phone's address book, to fill in the forms for guests with. */
export interface ImportedContact {
  /** Never empty. */
  displayName: string
  givenName: string
  familyName: string
  phoneNumbers: ContactPhoneNumber[]
  emailAddresses: ContactEmailAddress[]
  /** The address book's. */
  id: string
}

/** In the contact that a form is given, `isDefault` marks the entries that the resident has chosen: one of each at most. */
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
