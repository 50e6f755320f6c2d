/*
 * Describes the options of the secure store in the shape the keychain playground needs. The values
 * hold a string or null for each option, next to the method and the credentials of the call, and
 * toOptions turns them into the options that the store takes. The fields tell a form how to offer
 * each option and what it becomes once it is no longer null.
 */
import { protectionChoices } from '../../../bridges/secureStore/protectionChoices'
import type { ProtectionOptions, SecureStoreOperations } from '../../../bridges/secureStore/types'

export type Method = keyof SecureStoreOperations

/**
 * Both the type OptionKey and the loop in toOptions come from this list, so a key added here also
 * needs an initial value.
 */
const optionKeys = [
  'accessControl',
  'accessGroup',
  'accessible',
  'authenticationPromptTitle',
  'authenticationType',
  'service',
  'securityLevel',
  'storage',
] as const
export type OptionKey = (typeof optionKeys)[number]

/** An option that is null is left to the store. */
export type KeychainValues = Record<OptionKey, string | null> & {
  method: Method
  server: string
  username: string
  password: string
}

export const initialValues: KeychainValues = {
  method: 'getInternetCredentials',
  server: 'https://keychain-playground.example',
  username: 'username',
  password: 'password',
  accessControl: null,
  accessGroup: null,
  accessible: null,
  authenticationPromptTitle: null,
  authenticationType: null,
  service: null,
  securityLevel: null,
  storage: null,
}

/**
 * Method, server, username and password are left out, as they are not among the option keys.
 */
export function toOptions(values: KeychainValues): ProtectionOptions {
  const chosen = optionKeys.flatMap((key) => {
    const value = values[key]
    // An empty array makes flatMap drop the key altogether. An empty text is not null, so it is
    // passed on as a value.
    if (value === null) return []
    // The store takes the prompt as an object: the title "Authenticate" becomes
    // authenticationPrompt with { title: 'Authenticate' }. The other options keep their names.
    return [key === 'authenticationPromptTitle' ? ['authenticationPrompt', { title: value }] : [key, value]]
  })
  return Object.fromEntries(chosen)
}

interface OptionField {
  name: OptionKey
  /** The one system that heeds the option. */
  platform?: 'iOS' | 'Android'
  /** Without them the option is any text. */
  choices?: { label: string; value: string }[]
  /** What the option starts with when it is no longer left to the store. */
  start: string
}

const toItems = (choices: Record<string, string>) => Object.entries(choices).map(([label, value]) => ({ label, value }))

const { accessControl, accessible, authenticationType, securityLevel, storage } = protectionChoices

export const optionFields: readonly OptionField[] = [
  { name: 'accessControl', choices: toItems(accessControl), start: accessControl.BIOMETRY_ANY },
  { name: 'accessGroup', platform: 'iOS', start: '' },
  {
    name: 'accessible',
    platform: 'iOS',
    choices: toItems(accessible),
    start: accessible.WHEN_UNLOCKED_THIS_DEVICE_ONLY,
  },
  { name: 'authenticationPromptTitle', start: 'Authenticate' },
  {
    name: 'authenticationType',
    platform: 'iOS',
    choices: toItems(authenticationType),
    start: authenticationType.BIOMETRICS,
  },
  { name: 'service', start: '' },
  { name: 'securityLevel', platform: 'Android', choices: toItems(securityLevel), start: securityLevel.SECURE_HARDWARE },
  { name: 'storage', platform: 'Android', choices: toItems(storage), start: storage.AES_GCM_NO_AUTH },
]
