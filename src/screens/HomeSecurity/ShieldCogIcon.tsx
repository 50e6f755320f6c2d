import { useTheme } from '@habitra/native-ui'
import Svg, { Circle, Path } from 'react-native-svg'

interface DrawingProps {
  size: number
  color?: string
}

const Drawing = ({ size, color }: DrawingProps) => (
  <Svg aria-hidden width={size} height={size} viewBox="0 0 66 66" fill="none">
    <Circle cx={33} cy={33} r={33} fill={useTheme().colors.deviceBadgeBackground} />
    <Path
      d="M33 13c5 4 11 6 17 6v13c0 11-7 18-17 22-10-4-17-11-17-22V19c6 0 12-2 17-6Z"
      fill={color}
      fillOpacity={0.15}
      stroke={color}
      strokeWidth={2}
      strokeLinejoin="round"
    />
    <Circle cx={33} cy={33} r={8.5} stroke={color} strokeWidth={4} strokeDasharray="4.2 2.475" />
    <Circle cx={33} cy={33} r={6.5} stroke={color} strokeWidth={2} />
    <Circle cx={33} cy={33} r={2.5} fill={color} />
  </Svg>
)

const ShieldCogIconLight = ({ size }: DrawingProps) => <Drawing size={size} color="#4A525D" />
const ShieldCogIconDark = ({ size }: DrawingProps) => <Drawing size={size} color="#C9D0D8" />

/** Home security that is still to be set up. */
export const ShieldCogIcon = (props: { size: number }) =>
  useTheme().isDarkMode ? <ShieldCogIconDark {...props} /> : <ShieldCogIconLight {...props} />
