import { ActivityIndicator, Button, Spacer, Typography, useKitTexts, useTheme, VStack } from '@habitra/native-ui'
import { notifyManager, useQueryClient, type Query } from '@tanstack/react-query'
import { useEffect, useSyncExternalStore } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { LogoPageCenter } from '../components/Logo'
import { useOfflineBannerContext } from '../components/OfflineBanner'
import { ScreenFoot } from '../components/ScreenFoot'
import { SplashBackground } from '../components/SplashBackground'
import { useRepeatedReads } from '../hooks/useRepeatedReads'
import { useLogout } from '../utils/authentication'
import { common } from '../utils/strings'
import { localeStrings } from './strings'
import { useTimedOut } from '../hooks/useTimedOut'

/** The next screen. If this fails, opening the tabs tries again. */
const loadTabs = () => void import('./TabNavigator').catch(() => undefined)

/** Milliseconds until a waiting resident is offered to log out. */
const PATIENCE = 30_000

/** Shown until the app knows the resident, their unit and what it has. Says so when the network is missing. */
export function PersonaLoadingScreen() {
  const { top } = useSafeAreaInsets()
  const { colors } = useTheme()
  const { loading } = useKitTexts()
  const { isOnline, banner } = useOfflineBannerContext()
  const { mutate: logOut } = useLogout()
  const isLate = useTimedOut(true, PATIENCE)
  useEffect(loadTabs, [])
  useRepeatedReads()
  return (
    <SplashBackground>
      <View style={{ flex: 1, padding: 16, paddingTop: 16 + top }}>
        {!isOnline && banner}
        <VStack align="center" justify="center" style={{ flex: 1 }}>
          <Spacer height={44} />
          <LogoPageCenter />
          <View accessible role="progressbar" aria-label={loading}>
            <ActivityIndicator size={44} />
          </View>
          {isOnline && <ReadFailure />}
        </VStack>
        {isLate && (
          <ScreenFoot style={{ position: 'absolute', left: 0, right: 0, bottom: 0 }}>
            <Button
              variation="outlined"
              onPress={() => logOut()}
              // Opaque, so that the picture doesn't show through behind the label.
              style={{ backgroundColor: colors.pageBackground }}
            >
              {localeStrings.log_out}
            </Button>
          </ScreenFoot>
        )}
      </View>
    </SplashBackground>
  )
}

/** Milliseconds in which a read that has failed once may still succeed without a word. */
const QUIET = 3000

/** Says that the platform doesn't answer, which the resident can ask again without waiting for the next try. */
function ReadFailure() {
  const client = useQueryClient()
  const cache = client.getQueryCache()
  const hasFailed = useSyncExternalStore(
    (onChange) => cache.subscribe(notifyManager.batchCalls(onChange)),
    () => cache.findAll({ type: 'active', predicate: isMissed }).length > 0,
  )
  const isTold = useTimedOut(hasFailed, QUIET)
  const { home_unreachable, try_again } = common.localeStrings
  if (!isTold) return null
  return (
    <VStack align="center" spacing={16} style={{ maxWidth: 320, marginTop: 24 }}>
      <Typography role="alert" variation="semibold.body.large" style={{ textAlign: 'center' }}>
        {home_unreachable}
      </Typography>
      <Button onPress={() => client.resetQueries({ type: 'active', predicate: isMissed })}>{try_again}</Button>
    </VStack>
  )
}

const isMissed = ({ state }: Query) => state.data === undefined && state.fetchFailureCount + state.errorUpdateCount > 0
