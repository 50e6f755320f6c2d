import { asyncStorageKeys, concurrentAsyncStorage } from '../storage'
import { matchesSearchTerm } from './search'
import type { ImportedContact } from './types'

const getStore = () =>
  concurrentAsyncStorage<ImportedContact[]>({
    key: asyncStorageKeys.contacts,
    schema: async () => (await import('./schema')).contactsSchema,
    default: [],
  })

/** The contacts that the resident has imported, in the order of the import. Fails when the phone doesn't give them out. */
export async function getContacts(searchTerm = '') {
  const contacts = await getStore().read()
  return contacts.filter((contact) => matchesSearchTerm(contact, searchTerm))
}

/** In place of all that were there. */
export const setContacts = (contacts: ImportedContact[]) => getStore().update(() => contacts)

export const deleteContact = (id: string) =>
  getStore().update((contacts) => contacts.filter((contact) => contact.id !== id))
