export { PlatformProvider } from './PlatformProvider'
