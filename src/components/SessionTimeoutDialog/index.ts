export { SessionTimeoutDialog } from './SessionTimeoutDialog'
