export { NetworkStack } from './NetworkNavigator'
