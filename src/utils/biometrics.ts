import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query'
import { crashReporting } from '../bridges/crashReporting'
import { secureStore } from '../bridges/secureStore'
import { logEvent } from './analytics'
import { asyncStorageKeys, getStoredText, keyValueStore, storeQueryKeys } from './storage'

const biometryTypes = ['FaceID', 'TouchID', 'Fingerprint'] as const
export type BiometryType = (typeof biometryTypes)[number]

export interface BiometricsPreferences {
  supportsBiometry: boolean
  supportedBiometryType: BiometryType | null
  /** Null until the resident has chosen. */
  biometricsEnabled: boolean | null
  shouldAskUser: boolean
}

/** After that many refusals the app stops offering. */
const MOST_OFFERS = 2

const queryKey = storeQueryKeys.detail('biometrics')

export async function getSupportedBiometryType() {
  // A phone that fails to say counts as one without: the sign-in screen waits for the answer.
  const type = await secureStore.getSupportedBiometryType().catch(crashReporting.captureException)
  return biometryTypes.find((known) => known === type) ?? null
}

export async function fetchBiometricsPreferences(): Promise<BiometricsPreferences> {
  const supportedBiometryType = await getSupportedBiometryType()
  if (!supportedBiometryType) {
    return { supportsBiometry: false, supportedBiometryType, biometricsEnabled: false, shouldAskUser: false }
  }
  const [choice, refusals] = await Promise.all([
    getStoredText(asyncStorageKeys.biometric),
    getStoredText(asyncStorageKeys.biometricPromptCount),
  ])
  return {
    supportsBiometry: true,
    supportedBiometryType,
    biometricsEnabled: choice ? choice === 'true' : null,
    // The count can also be the text "disabled": no number, and therefore never below the limit.
    shouldAskUser: !choice && Number(refusals ?? 0) < MOST_OFFERS,
  }
}

export const useBiometricsPreferences = () =>
  useQuery({
    queryKey,
    queryFn: fetchBiometricsPreferences,
    staleTime: Infinity,
    refetchOnMount: 'always',
    networkMode: 'always',
  })

export async function toggleBiometricsPreferences(enabled: boolean) {
  logEvent({
    name: 'biometrics_switch_pressed',
    description: `User set biometrics to ${enabled ? 'enabled' : 'disabled'}`,
    uiElement: 'Biometrics Switch',
  })
  await keyValueStore.setItem(asyncStorageKeys.biometric, String(enabled))
}

export function useToggleBiometricsPreferences() {
  const client = useQueryClient()
  return useMutation({
    mutationFn: toggleBiometricsPreferences,
    onSuccess: () => client.invalidateQueries({ queryKey }),
  })
}

/** Counts one refusal of the app's offer to sign in by face or finger. */
export async function dismissBiometricsPrompt() {
  const refusals = Number((await getStoredText(asyncStorageKeys.biometricPromptCount)) ?? 0)
  if (Number.isFinite(refusals))
    await keyValueStore.setItem(asyncStorageKeys.biometricPromptCount, String(refusals + 1))
}
