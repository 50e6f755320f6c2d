export { EditAccess } from './EditAccess'
export { GuestAccessStack } from './GuestAccessStack'
