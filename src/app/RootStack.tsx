import { useTheme } from '@habitra/native-ui'
import { Suspense, useEffect } from 'react'
import { crashReporting } from '../bridges/crashReporting'
import { getStackOptions } from '../components/navigation'
import { useUnitCustomBrandingEffect } from '../hooks/branding'
import { useSetLanguage } from '../hooks/language'
import { useBranch } from '../hooks/links'
import { useIsPersonaLoaded } from '../hooks/persona'
import { useAppleWatchAnalytics, useRemoteConfig } from '../hooks/remoteConfig'
import { useGetIDsForAnalytics } from '../hooks/units'
import { useAuthState, useSession } from '../utils/authentication'
import { useBiometricsPreferences } from '../utils/biometrics'
import { useProfileQuery, useSetSentryUserId } from '../utils/profile'
import { useStaySignedIn } from '../utils/startUp'
import { useOnboarded, useSabbathMode } from '../utils/storage'
// By its file: the entry brings the screen along, which loads on first use.
import { isUpdateRequired } from '../screens/UpdateRequired/isUpdateRequired'
import { lazyScreen } from './lazyScreen'
import { LazyTabNavigator } from './LazyTabNavigator'
import { modalNavigationGroup } from './modalNavigationGroup'
import { getRootScreens, type RootScreens } from './rootScreens'
import { PersonaLoadingScreen } from './PersonaLoadingScreen'
import { Root } from './Root'
import { RootStackNavigator } from './RootStackNavigator'
import { useIsUnitSelected } from './useIsUnitSelected'
import { useTimedOut } from './useTimedOut'

const AppTourStack = lazyScreen(() => import('../screens/AppTour'), 'AppTourStack')
const Login = lazyScreen(() => import('../screens/Login'), 'Login')
const UpdateRequired = lazyScreen(() => import('../screens/UpdateRequired'), 'UpdateRequired')
const UnitSelect = lazyScreen(() => import('../screens/UnitSelect'), 'UnitSelect')

/** The loading screen stays until the tabs are there. */
const TabNavigator = () => (
  <Suspense fallback={<PersonaLoadingScreen />}>
    <LazyTabNavigator />
  </Suspense>
)

/** Decides what the app shows at its top level. */
export function RootStack() {
  const screens = useRootScreens()
  const theme = useTheme()
  const sabbathMode = useSabbathMode().data ?? false

  const { Navigator, Screen } = RootStackNavigator
  return (
    <Navigator id="StackNavigator_Root" screenOptions={{ ...getStackOptions(theme), headerShown: false }}>
      {screens === 'updateRequired' && <Screen name="UpdateRequired" component={UpdateRequired} />}
      {screens === 'signedOut' && (
        <>
          <Screen name="Root" component={Root} options={{ animationTypeForReplace: 'pop' }} />
          <Screen name="Login" component={Login} />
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
        <Screen name="OnboardingAppTour" component={AppTourStack} initialParams={{ source: 'onboarding' }} />
      )}
    </Navigator>
  )
}

function useRootScreens(): RootScreens {
  const authenticated = useAuthState() === 'AUTHENTICATED'
  const { appVersions } = useSession()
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
    updateRequired: isUpdateRequired(appVersions),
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
