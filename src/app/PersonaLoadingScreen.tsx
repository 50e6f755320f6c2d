import { ActivityIndicator, Spacer, VStack } from '@habitra/native-ui'
import { useEffect } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { LogoPageCenter } from '../components/Logo'
import { useOfflineBannerContext } from '../components/OfflineBanner'
import { SplashBackground } from '../components/SplashBackground'

/** What comes next; should it fail, the tabs themselves try again. */
const loadTabs = () => void import('./TabNavigator').catch(() => undefined)

/** Stands until the app knows the resident, their unit and what it has. Without a network it says why that takes long. */
export function PersonaLoadingScreen() {
  const { top } = useSafeAreaInsets()
  const { isOnline, banner } = useOfflineBannerContext()
  useEffect(loadTabs, [])
  return (
    <SplashBackground>
      <View style={{ flex: 1, padding: 16, paddingTop: 16 + top }}>
        {!isOnline && banner}
        <VStack align="center" justify="center" style={{ flex: 1 }}>
          <Spacer height={44} />
          <LogoPageCenter />
          <ActivityIndicator size={44} />
        </VStack>
      </View>
    </SplashBackground>
  )
}
