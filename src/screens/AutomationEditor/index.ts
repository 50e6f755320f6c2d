export { AutomationsStack } from './AutomationsStack'
