import { useTheme } from '@habitra/native-ui'
import { useEffect, useRef, type ReactNode } from 'react'
import { ScrollView, View, type StyleProp, type ViewStyle } from 'react-native'
import { SafeSpace } from '../../components/SafeSpace'
import { ScreenFoot } from '../../components/ScreenFoot'

interface PageProps {
  children: ReactNode
  /** Buttons that stay at the lower edge. */
  foot?: ReactNode
  /** Counts what the resident has done on the page: what follows stands at its end, and comes into view. */
  stage?: number
  style?: StyleProp<ViewStyle>
}

/** The page of one step. */
export function Page({ children, foot, stage = 0, style }: PageProps) {
  const { colors, spacing } = useTheme()
  const page = useRef<ScrollView>(null)
  useEffect(() => {
    if (stage) page.current?.scrollToEnd()
  }, [stage])
  return (
    <View style={{ flex: 1, backgroundColor: colors.pageBackground }}>
      <ScrollView ref={page} contentContainerStyle={{ flexGrow: 1, padding: spacing.md }}>
        <View style={[{ flexGrow: 1, gap: spacing.xl }, style]}>{children}</View>
        {!foot && <SafeSpace.Bottom extraHeight={BANNER} />}
      </ScrollView>
      {foot && <ScreenFoot style={{ gap: spacing.md }}>{foot}</ScreenFoot>}
    </View>
  )
}

/** The last button can be scrolled clear of a banner. */
const BANNER = 80
