import { TextScalingConfig, useTheme } from '@habitra/native-ui'
import { loadFonts } from '@habitra/tokens'
import { NavigationContainer } from '@react-navigation/native'
import type { ComponentType } from 'react'
import { View } from 'react-native'
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context'
import { GestureRoot } from '../src/app/GestureRoot'
import { Providers } from '../src/app/Providers'
import { PlatformProvider } from '../src/components/AppRoot'
import { AppTheme } from '../src/components/AppTheme'
import { useCreateTheme } from '../src/hooks/branding'
import { client } from '../src/utils/queryClient'

void loadFonts()

/** What every sketch stands in: all that the app puts around its screens. */
export function Frame({ Sketch }: { Sketch: ComponentType }) {
  const { habitraTheme, navigationTheme, mode } = useCreateTheme()
  return (
    <GestureRoot>
      <SafeAreaProvider initialMetrics={initialWindowMetrics}>
        <NavigationContainer theme={navigationTheme} documentTitle={{ enabled: false }}>
          <PlatformProvider>
            <AppTheme theme={habitraTheme} mode={mode}>
              <TextScalingConfig allowFontScaling={false}>
                <Providers client={client}>
                  <Page Sketch={Sketch} />
                </Providers>
              </TextScalingConfig>
            </AppTheme>
          </PlatformProvider>
        </NavigationContainer>
      </SafeAreaProvider>
    </GestureRoot>
  )
}

function Page({ Sketch }: { Sketch: ComponentType }) {
  const { colors } = useTheme()
  return (
    <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <Sketch />
    </View>
  )
}
