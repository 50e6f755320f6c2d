import { Suspense } from 'react'
import { useUnitCustomBrandingEffect } from '../hooks/branding'
import { useSetLanguage } from '../hooks/language'
import { useBranch } from '../hooks/links'
import { useAppleWatchAnalytics, useRemoteConfig } from '../hooks/remoteConfig'
import { useGetIDsForAnalytics } from '../hooks/units'
import { useAuthState } from '../utils/authentication'
import { useBiometricsPreferences } from '../utils/biometrics'
import { useSetSentryUserId } from '../utils/profile'
import { useStaySignedIn } from '../utils/startUp'
import { useOnboarded } from '../utils/storage'
import { LazySignedInStack } from './LazySignedInStack'
import { PersonaLoadingScreen } from './PersonaLoadingScreen'
import { SignedOutStack } from './SignedOutStack'

/** Decides what the app shows at its top level. What only a signed-in resident needs isn't part of the first script. */
export function RootStack() {
  const authenticated = useAuthState() === 'AUTHENTICATED'
  useBackgroundAccessors(authenticated)
  if (!authenticated) return <SignedOutStack />
  return (
    <Suspense fallback={<PersonaLoadingScreen />}>
      <LazySignedInStack />
    </Suspense>
  )
}

/** What the app keeps up as long as it runs, whatever it shows. */
function useBackgroundAccessors(authenticated: boolean) {
  const { data: onboarded = false } = useOnboarded()
  useGetIDsForAnalytics()
  useAppleWatchAnalytics()
  useStaySignedIn()
  useBiometricsPreferences()
  useRemoteConfig()
  useSetLanguage()
  useUnitCustomBrandingEffect({ authenticated, onboarded })
  useSetSentryUserId()
  useBranch()
}
