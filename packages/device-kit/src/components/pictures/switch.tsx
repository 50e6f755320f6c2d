import type { ThemeColor } from '@habitra/tokens'
import { Circle, Path } from 'react-native-svg'
import { createPicture, plain188 } from './createPicture'

const powerSymbol = (face: ThemeColor, mark: ThemeColor) =>
  createPicture(plain188, 'deviceBadgeBackground', (colors) => (
    <>
      <Circle cx={128} cy={128} r={83} fill={colors[face]} />
      <Path d="M107 99a36 36 0 1 0 42 0M128 84v40" stroke={colors[mark]} strokeWidth={12} />
    </>
  ))

export const DeviceBadgeSwitchOn = powerSymbol('successPrimary', 'primaryInverse')
export const DeviceBadgeSwitchOff = powerSymbol('deviceBadgeVectorFill', 'deviceBadgeVectorStroke')
