import { useTheme } from '@habitra/native-ui'
import { useEffect } from 'react'
import { crashReporting } from '../bridges/crashReporting'
import { Coming } from '../components/Coming'
import { getStackOptions } from '../components/navigation'
import { useUnitCustomBrandingEffect } from '../hooks/branding'
import { useSetLanguage } from '../hooks/language'
import { useBranch } from '../hooks/links'
import { useIsPersonaLoaded } from '../hooks/persona'
import { useAppleWatchAnalytics, useRemoteConfig } from '../hooks/remoteConfig'
import { useGetIDsForAnalytics } from '../hooks/units'
import { useAuthState } from '../utils/authentication'
import { useBiometricsPreferences } from '../utils/biometrics'
import { useProfileQuery, useSetSentryUserId } from '../utils/profile'
import { useStaySignedIn } from '../utils/startUp'
import { useOnboarded, useSabbathMode } from '../utils/storage'
import { lazyScreen } from './lazyScreen'
import { modalNavigationGroup } from './modalNavigationGroup'
import { getRootScreens, type RootScreens } from './rootScreens'
import { PersonaLoadingScreen } from './PersonaLoadingScreen'
import { Root } from './Root'
import { RootStackNavigator } from './RootStackNavigator'
import { useIsUnitSelected } from './useIsUnitSelected'
import { useTimedOut } from './useTimedOut'

const TabNavigator = lazyScreen(() => import('./TabNavigator'), 'TabNavigator')
const UnitSelect = lazyScreen(() => import('../screens/UnitSelect'), 'UnitSelect')

/** Decides what the app shows at its top level. */
export function RootStack() {
  const screens = useRootScreens()
  const theme = useTheme()
  const sabbathMode = useSabbathMode().data ?? false

  const { Navigator, Screen } = RootStackNavigator
  return (
    <Navigator id="StackNavigator_Root" screenOptions={{ ...getStackOptions(theme), headerShown: false }}>
      {screens === 'updateRequired' && <Screen name="UpdateRequired" component={Coming} />}
      {screens === 'signedOut' && (
        <>
          <Screen name="Root" component={Root} options={{ animationTypeForReplace: 'pop' }} />
          <Screen name="Login" component={Coming} />
        </>
      )}
      {screens === 'unitSelection' && <Screen name="UnitSelect" component={UnitSelect} />}
      {screens === 'loading' && (
        <Screen name="PersonaLoadingScreen" component={PersonaLoadingScreen} options={{ animation: 'none' }} />
      )}
      {screens === 'signedIn' && (
        <>
          <Screen name="TabNavigator" component={TabNavigator} options={{ animation: 'none' }} />
          {modalNavigationGroup({ sabbathMode })}
        </>
      )}
      {screens === 'onboarding' && (
        <Screen name="OnboardingAppTour" component={Coming} initialParams={{ source: 'onboarding' }} />
      )}
    </Navigator>
  )
}

function useRootScreens(): RootScreens {
  const authenticated = useAuthState() === 'AUTHENTICATED'
  const { data: onboarded } = useOnboarded()
  const { isPending: profileLoading } = useProfileQuery()
  const personaLoaded = useIsPersonaLoaded()
  const { needsUnitSelection, unitSelectionLoading } = useIsUnitSelected()
  const personaLoading =
    authenticated && !needsUnitSelection && (unitSelectionLoading || !personaLoaded || profileLoading)

  useBackgroundAccessors({ authenticated, onboarded: onboarded ?? false })
  useLoadingReport(personaLoading)

  return getRootScreens({
    authenticated,
    updateRequired: false,
    needsUnitSelection,
    personaLoading,
    onboarded,
  })
}

/** What the app keeps up as long as it runs, whatever it shows. */
function useBackgroundAccessors(state: { authenticated: boolean; onboarded: boolean }) {
  useGetIDsForAnalytics()
  useAppleWatchAnalytics()
  useStaySignedIn()
  useBiometricsPreferences()
  useRemoteConfig()
  useSetLanguage()
  useUnitCustomBrandingEffect(state)
  useSetSentryUserId()
  useBranch()
}

function useLoadingReport(isLoading: boolean) {
  const timedOut = useTimedOut(isLoading, 30_000)
  useEffect(() => {
    if (timedOut) crashReporting.captureMessage('Persona data took more than 30 seconds to load')
  }, [timedOut])
}
