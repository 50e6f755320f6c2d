import { ActivityIndicator, Spacer, VStack } from '@habitra/native-ui'
import { useEffect } from 'react'
import { LogoPageCenter } from '../components/Logo'
import { SplashBackground } from '../components/SplashBackground'

/** What comes next; should it fail, the tabs themselves try again. */
const loadTabs = () => void import('./TabNavigator').catch(() => undefined)

/** Stands until the app knows the resident, their unit and what it has. */
export function PersonaLoadingScreen() {
  useEffect(loadTabs, [])
  return (
    <SplashBackground>
      <VStack align="center" justify="center" style={{ flex: 1, padding: 16 }}>
        <Spacer height={44} />
        <LogoPageCenter />
        <ActivityIndicator size={44} />
      </VStack>
    </SplashBackground>
  )
}
