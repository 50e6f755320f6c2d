import { AwayMode, CeilingFan, createDrawing, Flame, Power, Snowflake, type IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import type { ThemeColor } from '@habitra/tokens'
import { View, type StyleProp, type ViewStyle } from 'react-native'

interface ThermostatSignProps {
  kind: keyof typeof signs
  size?: number
  style?: StyleProp<ViewStyle>
}

/** What a thermostat does, on a small disc that stands out from what is behind it by its edge. */
export function ThermostatSign({ kind, size = 21, style }: ThermostatSignProps) {
  const { colors } = useTheme()
  const [Icon, color, disc] = signs[kind]
  const box: ViewStyle = {
    width: size,
    height: size,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 50,
    borderWidth: 2,
    borderColor: colors.deviceBadgeAdornmentStroke,
    backgroundColor: colors[disc],
  }
  return (
    <View style={[box, style]}>
      <Icon size={size - 8} color={colors[color]} />
    </View>
  )
}

const LetterA = createDrawing('M64 208 128 48l64 160M88 152h80', 28)

const sign = (Icon: IconComponent, color: ThemeColor, disc: ThemeColor) => [Icon, color, disc] as const

const signs = {
  auto: sign(LetterA, 'purpleText', 'purpleMutedBackground'),
  heat: sign(Flame, 'redSalmonText', 'redSalmonMutedBackground'),
  emergencyHeat: sign(Flame, 'deviceBadgeAdornmentIcon', 'errorPrimary'),
  cool: sign(Snowflake, 'blueText', 'blueMutedBackground'),
  off: sign(Power, 'iconTier1', 'backgroundMutedSecondary'),
  paused: sign(AwayMode, 'greenText', 'greenMutedBackground'),
  fan: sign(CeilingFan, 'iconTier1', 'backgroundMutedSecondary'),
}
