/*
 * Gives views the support and privacy contacts from the settings, as text to show and as functions
 * that open them. The openers hand a tel:, mailto: or web address to useLinking, whose kind names
 * the application for phone and email. They read the settings when called, not when rendered.
 */
import { settings } from '../settings'
import { useLinking } from './useLinking'

export const useSupportNumber = () => settings.supportPhoneNumber
export const useSupportEmail = () => settings.supportEmail

/** As residents read it, without its scheme. */
export const usePrivacyPolicyUrl = () => settings.privacyPolicyUrl.replace(/^https:\/\//, '')

/** What phone-number fields start with. */
export const useDefaultCountry = () => 'UnitedStates' as const

export function useOpenSupportNumber() {
  const { openURL } = useLinking('phone')
  return () => openURL(`tel:${settings.supportPhoneNumber}`)
}

export function useOpenSupportEmail() {
  const { openURL } = useLinking('email')
  return () => openURL(`mailto:${settings.supportEmail}`)
}

export function useOpenPrivacyPolicyUrl() {
  const { openURL } = useLinking()
  return () => openURL(settings.privacyPolicyUrl)
}
