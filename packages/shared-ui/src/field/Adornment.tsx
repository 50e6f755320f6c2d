import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import { touchReach } from '../PressableOpacity'

interface AdornmentProps {
  adornment?: ReactNode
  type: 'start' | 'end'
  style?: StyleProp<ViewStyle>
}

/** A place at either end of a text field's box. */
export const Adornment = ({ adornment, type, style }: AdornmentProps) =>
  adornment ? <View style={[styles.slot, styles[type], style]}>{adornment}</View> : null

/** Of a button among the icons. At its sides it has half of what lies between two of them. */
export const adornmentReach = touchReach(10, 4)

const styles = StyleSheet.create({
  slot: {
    position: 'absolute',
    top: 0,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  start: { left: 16 },
  end: { right: 16, zIndex: 1 },
})
