import { useTheme, type ThemeColor } from '@habitra/tokens'
import { hexToRgba } from '@habitra/utils'
import type { StyleProp, ViewStyle } from 'react-native'
import { LinearGradient } from '../LinearGradient'

interface FadeProps {
  /** From the clear end to the solid one. */
  colors?: readonly [ThemeColor, ThemeColor, ThemeColor]
  /** The part of the way at which hardly anything shows through any more. */
  solidFrom: number
  style?: StyleProp<ViewStyle>
}

/** Lets cut-off content run out into the page. */
export function Fade({
  colors: names = ['pageBackground', 'pageBackground', 'pageBackground'],
  solidFrom,
  style,
}: FadeProps) {
  const { colors } = useTheme()
  return (
    <LinearGradient
      colors={[hexToRgba(colors[names[0]], 0), hexToRgba(colors[names[1]], 0.9), hexToRgba(colors[names[2]], 1)]}
      locations={[0.5, solidFrom, 1]}
      style={style}
    />
  )
}
