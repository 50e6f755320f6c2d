import { loadFonts, ThemeProvider, useTheme } from '@habitra/tokens'
import type { PropsWithChildren } from 'react'
import { View } from 'react-native'

void loadFonts()

/** What every sketch stands in. */
export const Frame = ({ children }: PropsWithChildren) => (
  <ThemeProvider>
    <Page>{children}</Page>
  </ThemeProvider>
)

function Page({ children }: PropsWithChildren) {
  const { colors } = useTheme()
  return <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>{children}</View>
}
