export {
  useContactsCalloutDismissed,
  useGrantedContacts,
  useSetContactsCalloutDismissed,
  useSetGrantedContacts,
} from './flags'
export { useDeleteContact, useGetContacts, usePhoneContacts, useSetContacts } from './queries'
