export { requestContactPermissions } from './requestContactPermissions'
export { matchesNumber, matchesSearchTerm } from './search'
export { deleteContact, forgetOthersContacts, getContacts, setContacts } from './store'
export type { ImportedContact } from './types'
