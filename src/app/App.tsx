/*
 * Starts the app and draws its outermost layers. Loading the module already keeps the splash
 * screen and begins the start and the fonts, so that this work runs while React mounts. `App`
 * waits for both and for a final sign-in state, then stores the query client. With the client the
 * screens are drawn and the splash screen goes, and less urgent work follows after a short delay.
 * The navigation container's ref is shared by the route notes and the browser's back button.
 */
import { TextScalingConfig } from '@habitra/native-ui'
import { loadFonts } from '@habitra/tokens'
import { getPhoneSystem } from '@habitra/utils'
import { NavigationContainer } from '@react-navigation/native'
import type { QueryClient } from '@tanstack/react-query'
import { useAtomValue } from 'jotai'
import { useEffect, useLayoutEffect, useState } from 'react'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { enableFreeze } from 'react-native-screens'
import { crashReporting } from '../bridges/crashReporting'
import { orientation } from '../bridges/orientation'
import { splash } from '../bridges/splash'
import { ErrorBoundary, PlatformProvider, ThemedStatusBar } from '../components/AppRoot'
import { AppTheme } from '../components/AppTheme'
import { useBrowserBack } from '../components/BrowserBack'
import { sendModeToAndroid, useBrandingTheme, useCreateTheme } from '../hooks/branding'
import { takeUpInitialLink } from '../hooks/links'
import { AuthStateProvider, getFinalizedAuthState } from '../utils/authentication'
import { customTraceStart, customTraceStop } from '../utils/customTraces'
import { within } from '../utils/timeLimit'
import { AppInner } from './AppInner'
import { GestureRoot } from './GestureRoot'
import { addYupMethods } from './setup'
import { start } from './start'
import { openRoomAtom } from './store/atoms/openRoom'
import { useRouteChanges } from './useRouteChanges'

// Has to run as the module loads: by the time an effect ran, the splash screen could already be
// gone.
splash.keep()
// Screens out of view stop drawing.
enableFreeze()

/**
 * One promise for the life of the module, so mounting `App` again doesn't start everything twice.
 */
const started = start()
// Without them, texts use the phone's own font.
const fontsLoaded = within(3000, loadFonts()).catch((error) => console.warn(`[fonts] ${error}`))
const INITIALIZATION = 'App initialization'
/**
 * Milliseconds between the client's arrival and the work that can wait.
 */
const AFTER_FIRST_SCREEN = 300

export function App() {
  const [client, setClient] = useState<QueryClient>()
  const [branding] = useBrandingTheme()
  const { habitraTheme, navigationTheme, mode } = useCreateTheme(branding)
  const { container, noteFirstRoute, noteRoute } = useRouteChanges()
  useBrowserBack(container)

  // Runs once per mount. The fonts can't hold this up for good, as their promise gives up after
  // 3000 ms and turns a failure into a warning.
  useEffect(() => {
    void customTraceStart(INITIALIZATION)
    // Every change of the sign-in state mounts the screens anew, so they wait until it is known.
    void Promise.all([started, fontsLoaded, getFinalizedAuthState()]).then(([{ client }]) => setClient(client))
    orientation.lock('portrait')
    void takeUpInitialLink()
  }, [])

  // The first screen is drawn together with the client, and can be used before its effects have run.
  useLayoutEffect(() => {
    if (client) splash.hide()
  }, [client])

  useEffect(() => {
    if (!client) return
    // A failure here is reported and leaves the screens as they are. The clean-up stops the timer
    // if the app is unmounted before it fires.
    const timer = setTimeout(() => addYupMethods().catch(crashReporting.captureException), AFTER_FIRST_SCREEN)
    return () => clearTimeout(timer)
  }, [client])

  // Without a list of dependencies this runs after every drawing, so Android is told the mode
  // again even when it hasn't changed.
  useEffect(() => {
    if (getPhoneSystem() === 'android') sendModeToAndroid(mode)
  })

  // Ends the trace that the first effect began. Both use the same constant, as the name is what
  // ties the stop to the start.
  const onReady = () => {
    noteFirstRoute()
    void customTraceStop(INITIALIZATION)
  }

  return (
    <GestureRoot>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <NavigationContainer
          ref={container}
          theme={navigationTheme}
          onReady={onReady}
          onStateChange={noteRoute}
          // In the browser the page keeps the app's name.
          documentTitle={{ enabled: false }}
        >
          <PlatformProvider>
            <AppTheme theme={habitraTheme} mode={mode}>
              <TextScalingConfig allowFontScaling={false}>
                <ErrorBoundary>
                  <ThemedStatusBar />
                  <AuthStateProvider Component={AppInner} props={{ client }} />
                </ErrorBoundary>
              </TextScalingConfig>
            </AppTheme>
          </PlatformProvider>
        </NavigationContainer>
        <OpenRoom />
      </SafeAreaProvider>
    </GestureRoot>
  )
}

/** Beside the screens, which it outlives. */
const OpenRoom = () => useAtomValue(openRoomAtom)
