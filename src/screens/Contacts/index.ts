export { ContactsStack } from './ContactsStack'
