import { useTheme } from '@habitra/tokens'
import { View, type StyleProp, type ViewStyle } from 'react-native'

/** A thin line between fields. */
export function FieldSeparator({ style }: { style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme()
  return <View style={[{ width: '100%', height: 1, backgroundColor: colors.borderLow }, style]} />
}
