export { LeakAlertStack } from './LeakAlertStack'
