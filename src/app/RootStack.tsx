import { Suspense, useDeferredValue, useState } from 'react'
import { lazyScreen } from '../components/LateScreen'
import { useUnitCustomBrandingEffect } from '../hooks/branding'
import { useSetLanguage } from '../hooks/language'
import { useBranch } from '../hooks/links'
import { useNoteResident, useSetSentryUserId } from '../hooks/profile'
import { useAppleWatchAnalytics, useRemoteConfig } from '../hooks/remoteConfig'
import { useGetIDsForAnalytics } from '../hooks/units'
import { useAuthState } from '../utils/authentication'
import { useBiometricsPreferences } from '../utils/biometrics'
import { useStaySignedIn } from '../utils/startUp'
import { useOnboarded } from '../utils/storage'
import { PersonaLoadingScreen } from './PersonaLoadingScreen'
import { SignedOutStack } from './SignedOutStack'

const SignedInStack = lazyScreen(() => import('./SignedInStack'), 'SignedInStack')

/** The app's top level. What only a signed-in resident needs isn't part of the first script. */
export function RootStack() {
  // Read once: `AuthStateProvider` mounts this component anew after a sign-in or sign-out.
  const [authenticated] = useState(useAuthState() === 'AUTHENTICATED')
  const { data: onboarded = false } = useOnboarded()
  useUnitCustomBrandingEffect({ authenticated, onboarded })
  // False on the first drawing: the screen comes first, the background work after it.
  const isDrawn = useDeferredValue(true, false)
  return (
    <>
      {authenticated ? (
        <Suspense fallback={<PersonaLoadingScreen />}>
          <SignedInStack />
        </Suspense>
      ) : (
        <SignedOutStack />
      )}
      {isDrawn && <BackgroundAccessors />}
    </>
  )
}

/** Runs as long as the app does, whatever is on screen. */
function BackgroundAccessors() {
  useGetIDsForAnalytics()
  useAppleWatchAnalytics()
  useStaySignedIn()
  useBiometricsPreferences()
  useRemoteConfig()
  useSetLanguage()
  useSetSentryUserId()
  useNoteResident()
  useBranch()
  return null
}
