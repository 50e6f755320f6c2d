export {
  useContactsCalloutDismissed,
  useGrantedContacts,
  useSetContactsCalloutDismissed,
  useSetGrantedContacts,
} from './flags'
export { useDeleteContact, useGetContacts, useSetContacts } from './queries'
