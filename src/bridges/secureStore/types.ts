/** The phone's store for secrets: one user name and password under each server text. */
export interface SecureStore {
  /** What the phone recognises its owner by ("FaceID", "TouchID", "Fingerprint" and others), null without any. */
  getSupportedBiometryType: () => Promise<string | null>
  /** False when there is no such entry. Rejects when the owner wasn't recognised or the entry can't be read. */
  getItem: (server: string, options?: SecureStoreOptions) => Promise<SecureEntry | false>
  /** Whether the entry was written; a phone may also reject. */
  setItem: (server: string, entry: SecureEntry, options?: SecureStoreOptions) => Promise<boolean>
  removeItem: (server: string) => Promise<void>
}

export interface SecureEntry {
  username: string
  password: string
}

export interface SecureStoreOptions {
  /** The title under which the phone asks for its owner's face or finger; without it the entry opens by itself. */
  biometricPrompt?: string
}

/** How an entry is kept and opened, in the store's own words; what is left out is the store's choice. */
export interface ProtectionOptions {
  accessControl?: string
  accessGroup?: string
  accessible?: string
  authenticationPrompt?: { title: string }
  authenticationType?: string
  service?: string
  securityLevel?: string
  storage?: string
}

type Operation = (entry: SecureEntry & { server: string }, options: ProtectionOptions) => Promise<unknown>

/** The store's own operations, to be tried out: each resolves to whatever the store returns. */
export type SecureStoreOperations = Record<
  | 'getInternetCredentials'
  | 'setInternetCredentials'
  | 'resetInternetCredentials'
  | 'getSupportedBiometryType'
  | 'getSecurityLevel',
  Operation
>
