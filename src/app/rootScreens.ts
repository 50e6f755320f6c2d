/** What the app shows at its top level: one of these at a time. */
export type RootScreens = 'updateRequired' | 'signedOut' | 'unitSelection' | 'loading' | 'signedIn' | 'onboarding'

interface Facts {
  authenticated: boolean
  /** The platform no longer serves this version. */
  updateRequired: boolean
  needsUnitSelection: boolean
  /** The unit, what it has, or the resident isn't known yet. */
  personaLoading: boolean
  /** Undefined until the stored flag was read. */
  onboarded: boolean | undefined
}

export function getRootScreens(facts: Facts): RootScreens {
  if (facts.updateRequired) return 'updateRequired'
  if (!facts.authenticated) return 'signedOut'
  if (facts.needsUnitSelection) return 'unitSelection'
  if (facts.personaLoading || facts.onboarded === undefined) return 'loading'
  return facts.onboarded ? 'signedIn' : 'onboarding'
}
