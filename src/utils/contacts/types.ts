import type { PhoneContact } from '../../bridges/addressBook'

/**
 * A contact that the resident has copied from the phone's address book, to fill in the forms for guests with. Its
 * `displayName` is never empty. In the contact that a form is given, `isDefault` marks the entries that the resident has
 * chosen: one of each kind at most.
 */
export type ImportedContact = PhoneContact
