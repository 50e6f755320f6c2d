import { useTheme } from '@habitra/tokens'
import { View, type StyleProp, type ViewStyle } from 'react-native'

/** The line between two rows. */
export function FlatListItemSeparator({ style }: { style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme()
  return <View style={[{ height: 1, backgroundColor: colors.borderLow }, style]} />
}
