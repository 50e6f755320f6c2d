import { useAtomValue } from 'jotai'
import { Suspense, useEffect, useState } from 'react'
import { crashReporting } from '../bridges/crashReporting'
import { HubOfflineBannerProvider } from '../components/HubOffline'
import { lazyScreen } from '../components/LateScreen'
import { layOutModal, type SignedInRoutes } from '../components/navigation'
import { PowerCycleBannerProvider } from '../components/PowerCycleBanner'
import { SceneContextProvider } from '../components/Scenes'
import { PersonaContextProvider, useIsPersonaLoaded } from '../hooks/persona'
import { useUserPreferences } from '../hooks/userPreferences'
import { useAuthState } from '../utils/authentication'
import { useOnboarded, useSabbathMode } from '../utils/storage'
import { useUnitId } from '../utils/units'
import { modalNavigationGroup } from './modalNavigationGroup'
import { PersonaLoadingScreen } from './PersonaLoadingScreen'
import { Registration, useInviteToken } from './RegistrationScreen'
import { RootScreens, RootStackNavigator } from './RootStackNavigator'
import { getSignedInScreens, type SignedInScreens } from './signedInScreens'
import { restartingAtom } from './store/atoms/restart'
import { UpdateRequired, useIsUpdateRequired } from './UpdateRequiredScreen'
import { useIsProfileAwaited } from './useIsProfileAwaited'
import { useIsUnitSelected } from './useIsUnitSelected'
import { useOwnContacts } from './useOwnContacts'
import { useUnkeptSignIn } from './useUnkeptSignIn'
import { useTimedOut } from '../hooks/useTimedOut'

const AppTourStack = lazyScreen(() => import('../screens/AppTour'), 'AppTourStack')
const LoadedTabs = lazyScreen(() => import('./TabNavigator'), 'TabNavigator')
const UnitSelect = lazyScreen(() => import('../screens/UnitSelect'), 'UnitSelect')

/** The loading screen stays until the tabs are there. */
const TabNavigator = () => (
  <Suspense fallback={<PersonaLoadingScreen />}>
    <LoadedTabs />
  </Suspense>
)

/** All screens of a signed-in resident, inside their providers. */
export const SignedInStack = () => (
  <PowerCycleBannerProvider>
    <PersonaContextProvider>
      <HubOfflineBannerProvider>
        <SceneContextProvider>
          <Stack />
        </SceneContextProvider>
      </HubOfflineBannerProvider>
    </PersonaContextProvider>
  </PowerCycleBannerProvider>
)

/**
 * For the tabs, which hold the socket and open notifications about another of the resident's homes. By default a phone stops
 * drawing them below two other screens.
 */
const alwaysDrawn = { freezeOnBlur: false }

/** For the tabs in Sabbath mode: they open its screen at once, which takes a moment to cover them. */
const unseen = { contentStyle: { opacity: 0 } }

function Stack() {
  const inviteToken = useInviteToken()
  const screens = useScreens(inviteToken !== undefined)
  // Read ahead: the home screen needs its layout as soon as it opens. A changed layout doesn't redraw the stack.
  useUserPreferences({ notifyOnChangeProps: [] })
  useOwnContacts()
  useUnkeptSignIn()
  const sabbathMode = useSabbathMode().data ?? false
  const unitId = useUnitId()
  return (
    <RootScreens>
      {RootStackNavigator.drawScreens<SignedInRoutes>({
        UpdateRequired: screens === 'updateRequired' && { component: UpdateRequired },
        Registration: screens === 'registration' && {
          navigationKey: inviteToken,
          initialParams: { inviteToken },
          component: Registration,
        },
        UnitSelect: screens === 'unitSelection' && { component: UnitSelect },
        PersonaLoadingScreen: screens === 'loading' && { animation: 'none', component: PersonaLoadingScreen },
        TabNavigator: screens === 'tabs' && {
          animation: 'none',
          ...alwaysDrawn,
          ...(sabbathMode && unseen),
          layout: layOutModal,
          component: TabNavigator,
        },
        OnboardingAppTour: screens === 'onboarding' && {
          initialParams: { source: 'onboarding' },
          component: AppTourStack,
        },
      })}
      {screens === 'tabs' && modalNavigationGroup({ sabbathMode, unitId })}
    </RootScreens>
  )
}

function useScreens(isInvited: boolean): SignedInScreens {
  const updateRequired = useIsUpdateRequired()
  const isSigningOut = useAuthState() !== 'AUTHENTICATED'
  const isRestarting = useAtomValue(restartingAtom)
  const { data: onboarded } = useOnboarded()
  const profileLoading = useIsProfileAwaited()
  const personaLoaded = useIsPersonaLoaded()
  const { needsUnitSelection, unitSelectionLoading } = useIsUnitSelected()
  const personaLoading = !needsUnitSelection && (unitSelectionLoading || !personaLoaded || profileLoading)

  const [isHomeOpen, setHomeOpen] = useState(false)

  useLoadingReport(personaLoading)
  const screens = getSignedInScreens({
    updateRequired,
    isInvited,
    isEnding: isSigningOut || isRestarting,
    needsUnitSelection,
    // Once the tabs are open, they stay while the next unit is loading: a form may be open above them.
    personaLoading: personaLoading && !isHomeOpen,
    onboarded,
  })
  if (isHomeOpen !== (screens === 'tabs')) setHomeOpen(screens === 'tabs')
  return screens
}

function useLoadingReport(isLoading: boolean) {
  const timedOut = useTimedOut(isLoading, 30_000)
  useEffect(() => {
    if (timedOut) crashReporting.captureMessage('Persona data took more than 30 seconds to load')
  }, [timedOut])
}
