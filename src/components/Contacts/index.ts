export { ContactsInfoPanel } from './ContactsInfoPanel'
export { importContactsEventData, importedContactUsedEventData } from './events'
export { ImportContactsCallout } from './ImportContactsCallout'
export { useContactPermissions } from './useContactPermissions'
