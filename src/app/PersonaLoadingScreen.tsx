import { ActivityIndicator, Spacer, VStack } from '@habitra/native-ui'
import { useEffect } from 'react'
import { LogoPageCenter } from '../components/Logo'
import { SplashBackground } from '../components/SplashBackground'

/** Stands until the app knows the resident, their unit and what it has. */
export function PersonaLoadingScreen() {
  // What comes next loads meanwhile.
  useEffect(() => void import('./TabNavigator').catch(() => undefined), [])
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
