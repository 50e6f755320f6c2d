import { useTheme, type ThemeColor } from '@habitra/tokens'
import Svg, { Circle, Path, Rect } from 'react-native-svg'
import type { BadgePicture } from './createPicture'

/** A battery on a coloured disc, with up to four bars; without one it carries an exclamation mark. */
const battery = (bars: number, disc: ThemeColor, lightMark: ThemeColor = 'deviceBadgeAdornmentIcon'): BadgePicture =>
  function Battery({ size }) {
    const { colors, colorByMode } = useTheme()
    const mark = colorByMode(lightMark, 'deviceBadgeAdornmentIcon')
    return (
      <Svg width={size} height={size} viewBox="0 0 36 36" fill="none">
        <Circle cx={18} cy={18} r={17} fill={colors[disc]} stroke={colors.deviceBadgeAdornmentStroke} strokeWidth={2} />
        <Rect x={12} y={9.5} width={12} height={18.5} rx={2.5} stroke={mark} strokeWidth={1.8} />
        <Rect x={15} y={6.5} width={6} height={2.4} rx={1} fill={mark} />
        {Array.from({ length: bars }, (_, bar) => (
          <Rect key={bar} x={14.2} y={22.8 - bar * 3.7} width={7.6} height={2.8} rx={0.6} fill={mark} />
        ))}
        {bars === 0 && <Path d="M18 13.5v6M18 23.3v.2" stroke={mark} strokeWidth={2.2} strokeLinecap="round" />}
      </Svg>
    )
  }

export const DeviceBadgeBatteryLevel100 = battery(4, 'successPrimary')
export const DeviceBadgeBatteryLevel75 = battery(3, 'successPrimary')
export const DeviceBadgeBatteryLevel50 = battery(2, 'warningPrimary', 'black')
export const DeviceBadgeBatteryLevel25 = battery(1, 'errorPrimary')
export const DeviceBadgeBatteryLevel0 = battery(0, 'errorPrimary')

/** How full a battery is, `batteryLevel` in per cent. */
export function DeviceBadgeBatteryLevel({ size, batteryLevel }: { size: number; batteryLevel: number }) {
  if (batteryLevel > 75) return <DeviceBadgeBatteryLevel100 size={size} />
  if (batteryLevel > 50) return <DeviceBadgeBatteryLevel75 size={size} />
  if (batteryLevel > 25) return <DeviceBadgeBatteryLevel50 size={size} />
  if (batteryLevel > 10) return <DeviceBadgeBatteryLevel25 size={size} />
  return <DeviceBadgeBatteryLevel0 size={size} />
}
