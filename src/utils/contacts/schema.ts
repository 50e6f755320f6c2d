import { array, boolean, mixed, object, string } from 'yup'
import { readableRecords } from '../readableRecords'
import type { ImportedContact } from './types'

/** What a contact lacked when it was stored. */
const text = string()
  .transform((value) => value ?? '')
  .default('')

const contactSchema = object({
  displayName: string().required(),
  givenName: text,
  familyName: text,
  phoneNumbers: array(object({ label: text, number: text, isDefault: boolean() })).default([]),
  emailAddresses: array(object({ label: text, email: text, isDefault: boolean() })).default([]),
  id: string().required(),
})

const isList = (value: unknown): value is ImportedContact[] => Array.isArray(value)

/** One contact that can't be read costs the others nothing. */
const keepReadable = (contacts: ImportedContact[]) =>
  readableRecords('contacts', contacts, (contact) => contactSchema.isValidSync(contact)).map((contact) =>
    contactSchema.cast(contact, { stripUnknown: true }),
  )

export const contactsSchema = mixed<ImportedContact[]>(isList).transform(keepReadable).required()
