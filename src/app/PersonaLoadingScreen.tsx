import { ActivityIndicator, Button, Spacer, useKitTexts, useTheme, VStack } from '@habitra/native-ui'
import { useEffect } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { LogoPageCenter } from '../components/Logo'
import { useOfflineBannerContext } from '../components/OfflineBanner'
import { ScreenFoot } from '../components/ScreenFoot'
import { SplashBackground } from '../components/SplashBackground'
import { useRepeatedReads } from '../hooks/useRepeatedReads'
import { useLogout } from '../utils/authentication'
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
