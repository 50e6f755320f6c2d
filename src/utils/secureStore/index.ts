export { AsyncQueue } from './AsyncQueue'
export { BiometricsError } from './BiometricsError'
export {
  decodePassword,
  encodePassword,
  HEADER,
  isPasswordEncoded,
  KeychainPasswordDecodeError,
  KeychainPasswordNotEncodedError,
} from './passwordCodec'
export { secureStore, SecureStoreBusyError } from './secureStore'
