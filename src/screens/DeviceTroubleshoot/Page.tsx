import { useTheme } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native'
import { SafeSpace } from '../../components/SafeSpace'
import { ScreenFoot } from '../../components/ScreenFoot'

interface PageProps {
  children: ReactNode
  /** Buttons that stay at the lower edge. */
  foot?: ReactNode
  style?: StyleProp<ViewStyle>
}

/** The page of one step. */
export function Page({ children, foot, style }: PageProps) {
  const { colors, spacing } = useTheme()
  return (
    <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <ScrollView contentContainerStyle={{ flexGrow: 1, padding: spacing.md }}>
        <View style={[{ flexGrow: 1, gap: spacing.xl }, style]}>{children}</View>
        {!foot && <SafeSpace.Bottom extraHeight={BANNER} />}
      </ScrollView>
      {foot && <ScreenFoot style={{ gap: spacing.md }}>{foot}</ScreenFoot>}
    </View>
  )
}

/** The last button can be scrolled clear of a banner. */
const BANNER = 80
