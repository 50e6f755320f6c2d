import { ActivityIndicator, Button, Spacer, VStack } from '@habitra/native-ui'
import { useEffect } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { LogoPageCenter } from '../components/Logo'
import { useOfflineBannerContext } from '../components/OfflineBanner'
import { SplashBackground } from '../components/SplashBackground'
import { useLogout } from '../utils/authentication'
import { localeStrings } from './strings'
import { useTimedOut } from './useTimedOut'

/** What comes next; should it fail, the tabs themselves try again. */
const loadTabs = () => void import('./TabNavigator').catch(() => undefined)

/** Milliseconds after which a resident may do something else than wait. */
const PATIENCE = 30_000

/** Stands until the app knows the resident, their unit and what it has. Without a network it says why that takes long. */
export function PersonaLoadingScreen() {
  const { top, bottom } = useSafeAreaInsets()
  const { isOnline, banner } = useOfflineBannerContext()
  const { mutate: logOut } = useLogout()
  const isLate = useTimedOut(true, PATIENCE)
  useEffect(loadTabs, [])
  return (
    <SplashBackground>
      <View style={{ flex: 1, padding: 16, paddingTop: 16 + top, paddingBottom: 16 + bottom }}>
        {!isOnline && banner}
        <VStack align="center" justify="center" style={{ flex: 1 }}>
          <Spacer height={44} />
          <LogoPageCenter />
          <ActivityIndicator size={44} />
        </VStack>
        {isLate && (
          <Button variation="outlined" onPress={() => logOut()}>
            {localeStrings.log_out}
          </Button>
        )}
      </View>
    </SplashBackground>
  )
}
