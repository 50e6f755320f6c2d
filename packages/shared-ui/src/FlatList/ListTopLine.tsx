import { useTheme } from '@habitra/tokens'
import { View, type StyleProp, type ViewStyle } from 'react-native'

/** A line above the first row, over the list's edge. */
export function ListTopLine({ style }: { style?: StyleProp<ViewStyle> }) {
  const { colors } = useTheme()
  return <View style={[{ marginTop: -1, borderBottomWidth: 1, borderColor: colors.borderLow }, style]} />
}
