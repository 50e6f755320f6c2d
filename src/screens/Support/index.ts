export { HelpStack } from './SupportNavigator'
