import { ACCESS_CONTROL, ACCESSIBLE, AUTHENTICATION_TYPE, SECURITY_LEVEL, STORAGE_TYPE } from 'react-native-keychain'
import type { ProtectionOptions } from './types'

type Kind = 'accessControl' | 'accessible' | 'authenticationType' | 'securityLevel' | 'storage'

/** An Android phone tells its values of the levels; others have none, and take the names. */
const level = (name: keyof typeof SECURITY_LEVEL) => String(SECURITY_LEVEL[name] ?? name)

/** What the store's options can be, by name. */
export const protectionChoices = {
  accessControl: ACCESS_CONTROL,
  accessible: ACCESSIBLE,
  authenticationType: AUTHENTICATION_TYPE,
  securityLevel: {
    SECURE_SOFTWARE: level('SECURE_SOFTWARE'),
    SECURE_HARDWARE: level('SECURE_HARDWARE'),
    ANY: level('ANY'),
  },
  storage: STORAGE_TYPE,
} satisfies Record<Kind & keyof ProtectionOptions, Record<string, string>>
