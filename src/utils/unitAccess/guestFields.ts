/**
 * What a resident says about a guest, all of it text, and the name under which the platform keeps it. What is sent, read,
 * merged with another phone's changes and looked for after a save follows from this table.
 */
const guestFields = {
  firstName: 'first_name',
  lastName: 'last_name',
  phone: 'phone',
  email: 'email',
} as const

type Field = keyof typeof guestFields
export type GuestDetails = Record<Field, string>
export type SentGuestDetails = { [Name in Field as (typeof guestFields)[Name]]: string }

export const guestFieldNames = Object.keys(guestFields) as Field[]
export const sentGuestFieldNames = Object.values(guestFields)

const collect = (read: (name: Field) => string | undefined) =>
  Object.fromEntries(guestFieldNames.map((name) => [name, read(name) ?? ''])) as GuestDetails

/** Without outer blanks, out of a record that may hold more, such as the values of a form. */
export const pickGuestDetails = (record: Partial<GuestDetails>) => collect((name) => record[name]?.trim())

export const readGuestDetails = (guest: SentGuestDetails) => collect((name) => guest[guestFields[name]])

export const toSentGuestDetails = (details: GuestDetails) =>
  Object.fromEntries(guestFieldNames.map((name) => [guestFields[name], details[name]])) as SentGuestDetails
