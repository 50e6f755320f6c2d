import { getResidentId } from '../profile'
import { asyncStorageKeys, concurrentAsyncStorage, keyValueStore } from '../storage'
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
  await forgetOthersContacts()
  const contacts = await getStore().read()
  return contacts.filter((contact) => matchesSearchTerm(contact, searchTerm))
}

/** In place of all that were there. */
export const setContacts = (contacts: ImportedContact[]) => change(() => contacts)

export const deleteContact = (id: string) => change((contacts) => contacts.filter((contact) => contact.id !== id))

async function change(update: (contacts: ImportedContact[]) => ImportedContact[]) {
  await forgetOthersContacts()
  return getStore().update(update)
}

/** The signed-in resident finds only what they have imported themselves; of an unknown origin it counts as theirs. */
export async function forgetOthersContacts() {
  const residentId = String(await getResidentId())
  const importedBy = await keyValueStore.getItem(asyncStorageKeys.contactsImportedBy)
  if (importedBy === residentId) return
  if (importedBy !== null) await getStore().update(() => [])
  await keyValueStore.setItem(asyncStorageKeys.contactsImportedBy, residentId)
}
