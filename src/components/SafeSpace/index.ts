export { SafeSpace } from './SafeSpace'
