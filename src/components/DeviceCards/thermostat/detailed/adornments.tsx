import { DeviceBadgeBatteryLevel } from '@habitra/device-kit'
import { AwayMode, CeilingFan, createDrawing, Flame, Power, Snowflake, type IconComponent } from '@habitra/icons'
import { useTheme } from '@habitra/native-ui'
import type { ThemeColor } from '@habitra/tokens'
import { View, type StyleProp, type ViewStyle } from 'react-native'

interface Placed {
  style: StyleProp<ViewStyle>
}

const SIZE = 21

/** A sign on a small disc, which stands out from the badge by its edge. */
const sign = (Icon: IconComponent, color: ThemeColor, disc: ThemeColor) =>
  function Sign({ style }: Placed) {
    const { colors } = useTheme()
    const box: ViewStyle = {
      width: SIZE,
      height: SIZE,
      alignItems: 'center',
      justifyContent: 'center',
      borderRadius: 50,
      borderWidth: 2,
      borderColor: colors.deviceBadgeAdornmentStroke,
      backgroundColor: colors[disc],
    }
    return (
      <View style={[box, style]}>
        <Icon size={SIZE - 8} color={colors[color]} />
      </View>
    )
  }

const LetterA = createDrawing('M64 208 128 48l64 160M88 152h80', 28)

/** What stands in the corners of a thermostat's badge. */
export const DeviceThermostatBadgeAdornment = {
  Auto: sign(LetterA, 'purpleText', 'purpleMutedBackground'),
  Heat: sign(Flame, 'redSalmonText', 'redSalmonMutedBackground'),
  EHeat: sign(Flame, 'deviceBadgeAdornmentIcon', 'errorPrimary'),
  Cool: sign(Snowflake, 'blueText', 'blueMutedBackground'),
  Off: sign(Power, 'iconTier1', 'backgroundMutedSecondary'),
  Paused: sign(AwayMode, 'greenText', 'greenMutedBackground'),
  FanOff: sign(CeilingFan, 'iconTier1', 'backgroundMutedSecondary'),
  Battery: ({ style, batteryLevel }: Placed & { batteryLevel: number }) => (
    <View style={style}>
      <DeviceBadgeBatteryLevel size={SIZE} batteryLevel={batteryLevel} />
    </View>
  ),
}
