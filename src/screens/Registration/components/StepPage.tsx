import { useTheme, VStack } from '@habitra/native-ui'
import type { PropsWithChildren, ReactNode } from 'react'
import { View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { KeyboardScrollView } from '../../../components/KeyboardScrollView'
import { Logo } from '../../../components/Logo'
import { ScreenFoot } from '../../../components/ScreenFoot'

/** One step of the registration, with its button at the end. */
export function StepPage({ button, children }: PropsWithChildren<{ button: ReactNode }>) {
  const { spacing } = useTheme()
  const { top } = useSafeAreaInsets()
  return (
    <KeyboardScrollView contentContainerStyle={{ flexGrow: 1, paddingTop: top }}>
      <VStack spacing={spacing.lg} style={{ flexGrow: 1, padding: spacing.md, paddingBottom: 0 }}>
        <View style={{ alignItems: 'center' }}>
          <Logo />
        </View>
        {children}
      </VStack>
      <ScreenFoot>{button}</ScreenFoot>
    </KeyboardScrollView>
  )
}
