import { Suspense, useDeferredValue } from 'react'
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
  const { data: onboarded = false } = useOnboarded()
  useUnitCustomBrandingEffect({ authenticated, onboarded })
  // First false: the screen comes before what nobody sees.
  const isDrawn = useDeferredValue(true, false)
  return (
    <>
      {authenticated ? (
        <Suspense fallback={<PersonaLoadingScreen />}>
          <LazySignedInStack />
        </Suspense>
      ) : (
        <SignedOutStack />
      )}
      {isDrawn && <BackgroundAccessors />}
    </>
  )
}

/** What the app keeps up as long as it runs, whatever it shows. */
function BackgroundAccessors() {
  useGetIDsForAnalytics()
  useAppleWatchAnalytics()
  useStaySignedIn()
  useBiometricsPreferences()
  useRemoteConfig()
  useSetLanguage()
  useSetSentryUserId()
  useBranch()
  return null
}
