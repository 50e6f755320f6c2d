/*
 * Picks one of two variants of the same drawing by the theme's mode. Both are also exported, for
 * callers that need a fixed look whatever the theme.
 */
import { useTheme } from '@habitra/native-ui'
import Svg, { Circle, G, Path } from 'react-native-svg'

/** A house with a coin before it, on a round badge. */
export function RentPayIcon() {
  const { isDarkMode } = useTheme()
  return isDarkMode ? <RentPayIconDark /> : <RentPayIconLight />
}

export const RentPayIconDark = () => <Drawing height={64} badge="#1A1F27" />
/**
 * One unit higher than the dark one, with the badge moved down: its circle of radius 32 spans
 * 0.4075 to 64.4075 of the 65.
 */
export const RentPayIconLight = () => <Drawing height={65} badge="#F5F7FA" top={0.4075} />

/**
 * The badge's colour also rings the coin, so the coin looks cut out of the house. Change both
 * together or the ring shows.
 */
const Drawing = ({ height, badge, top = 0 }: { height: number; badge: string; top?: number }) => (
  <Svg width={64} height={height} viewBox={`0 0 64 ${height}`} fill="none" aria-hidden>
    <G transform={`translate(0 ${top})`}>
      <Circle cx={32} cy={32} r={32} fill={badge} />
      <Path d="M17 29h28v17a2 2 0 0 1-2 2H19a2 2 0 0 1-2-2Z" fill="#7FD1D1" />
      <Path d="M39 17h4v8h-4Z" fill="#0E7C7B" />
      <Path d="M31 14 13 30h36Z" fill="#17A2A2" stroke="#17A2A2" strokeWidth={2} strokeLinejoin="round" />
      <Path d="M23 35h7v13h-7Z" fill="#0E7C7B" />
      <Circle cx={44} cy={43} r={10} fill="#BDEBEA" stroke={badge} strokeWidth={2} />
      <Path
        d="M47 40.5c-.5-1.3-1.6-2-3-2-1.7 0-3 .9-3 2.3 0 3.2 6.2 1.4 6.2 4.5 0 1.4-1.4 2.3-3.2 2.3-1.6 0-2.8-.8-3.2-2.1M44 36.7v12.6"
        stroke="#0E7C7B"
        strokeWidth={1.6}
        strokeLinecap="round"
      />
    </G>
  </Svg>
)
