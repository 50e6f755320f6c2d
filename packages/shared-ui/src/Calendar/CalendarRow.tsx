import type { PropsWithChildren } from 'react'
import { View, type StyleProp, type ViewStyle } from 'react-native'

/** The days of one week. */
export const CalendarRow = ({ children, style }: PropsWithChildren<{ style?: StyleProp<ViewStyle> }>) => (
  <View role="row" style={[{ flexDirection: 'row', width: '100%' }, style]}>
    {children}
  </View>
)
