import { useTheme } from '@habitra/native-ui'
import Svg, { Path } from 'react-native-svg'

/** A leaf on a calendar: marks the energy-saving schedules that the community recommends. */
export function HBTRScheduleIcon({ size = 24, color }: { size?: number; color?: string }) {
  const { colors } = useTheme()
  return (
    <Svg width={size} height={(size * 26) / 24} viewBox="0 0 24 26" fill="none">
      <Path
        d={page + leaf}
        stroke={color ?? colors.textTitle}
        strokeWidth={1.2}
        strokeLinecap="round"
        strokeLinejoin="round"
      />
    </Svg>
  )
}

const page =
  'M4.6 4h14.8a2 2 0 0 1 2 2v13.4a2 2 0 0 1-2 2H4.6a2 2 0 0 1-2-2V6a2 2 0 0 1 2-2ZM2.6 7.6h18.8M7.5 2.6v2.6M16.5 2.6v2.6'
const leaf =
  'M16.5 10c.7 4.8-1 7.9-4.3 8.2-2.5.2-4.1-1.7-3.6-4C9.2 11.4 12 10 16.5 10ZM7.6 19.7c1.5-2.7 3.3-4.8 5.8-6.5M10.8 15.4l-.2-1.9M10.8 15.4l2 .2'
