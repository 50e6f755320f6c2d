export { ActivityIndicator } from './ActivityIndicator'
