import { useLayout } from '@habitra/hooks'
import { useTheme } from '@habitra/native-ui'
import { View, type ViewProps } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useFootHeight } from '../../hooks/useBannerInsets'

/** For the button at the foot of a screen without tabs: no banner covers it. */
export function ScreenFoot({ style, ...props }: ViewProps) {
  const { spacing } = useTheme()
  const { bottom } = useSafeAreaInsets()
  const { layout, onLayout } = useLayout()
  useFootHeight(layout?.height ?? 0)
  return (
    <View {...props} onLayout={onLayout} style={[{ padding: spacing.md, paddingBottom: spacing.md + bottom }, style]} />
  )
}
