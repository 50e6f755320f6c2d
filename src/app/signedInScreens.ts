/** What a signed-in resident sees at the top level: one of these at a time. */
export type SignedInScreens = 'updateRequired' | 'registration' | 'unitSelection' | 'loading' | 'tabs' | 'onboarding'

interface Facts {
  /** The platform no longer serves this version. */
  updateRequired: boolean
  /** The resident has opened an invitation: it may be for somebody else. */
  isInvited: boolean
  /** By a sign-out or a restart: nothing that was open may stay. */
  isEnding: boolean
  needsUnitSelection: boolean
  /** The unit, what it has, or the resident isn't known yet. */
  personaLoading: boolean
  /** Undefined until the stored flag was read. */
  onboarded: boolean | undefined
}

export function getSignedInScreens(facts: Facts): SignedInScreens {
  if (facts.updateRequired) return 'updateRequired'
  if (facts.isInvited) return 'registration'
  if (facts.isEnding) return 'loading'
  if (facts.needsUnitSelection) return 'unitSelection'
  if (facts.personaLoading || facts.onboarded === undefined) return 'loading'
  return facts.onboarded ? 'tabs' : 'onboarding'
}
