export { SafeSpace } from './SafeSpace'
export { useSafeContent } from './useSafeContent'
