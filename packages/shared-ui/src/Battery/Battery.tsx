import { useTheme } from '@habitra/tokens'
import { View, type StyleProp, type ViewStyle } from 'react-native'

export interface BatteryProps {
  /** Per cent; without a level, or at 0, nothing is drawn. */
  batteryLevel?: number | null
  height?: number
  width?: number
  style?: StyleProp<ViewStyle>
}

/** A small upright battery, filled to its level. */
export function Battery({ batteryLevel, height = 18, width = 10, style }: BatteryProps) {
  const { colors } = useTheme()
  if (!batteryLevel) return null
  const color = colors[getBatteryColor(batteryLevel)]
  const terminal = Math.round(height * 0.1)
  return (
    <View style={[{ width, height, marginTop: terminal, borderWidth: 1, borderColor: color }, style]}>
      <View
        style={{
          position: 'absolute',
          bottom: 0,
          left: 0,
          width: width - 2,
          height: Math.max(Math.round((batteryLevel / 100) * height) - 2, 0),
          backgroundColor: color,
        }}
      />
      <View
        style={{
          position: 'absolute',
          top: -terminal,
          left: Math.round(width * 0.3) - 1,
          width: Math.round(width * 0.4),
          height: terminal,
          backgroundColor: color,
        }}
      />
    </View>
  )
}

function getBatteryColor(level: number) {
  if (level < 30) return 'errorPrimary'
  return level < 50 ? 'warningPrimary' : 'successPrimary'
}
