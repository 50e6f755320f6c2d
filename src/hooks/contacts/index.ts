export {
  useContactsCalloutDismissed,
  useGrantedContacts,
  useSetContactsCalloutDismissed,
  useSetGrantedContacts,
} from './flags'
