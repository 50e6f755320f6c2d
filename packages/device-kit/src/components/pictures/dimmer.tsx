import { G, Path } from 'react-native-svg'
import { createPicture, plain } from './createPicture'

const glass = 'M108 164c0-16-26-26-26-58a46 46 0 0 1 92 0c0 32-26 42-26 58Z'
const lines = 'M110 106l18 16 18-16M128 122v42M108 164h40v10a12 12 0 0 1-12 12h-16a12 12 0 0 1-12-12ZM116 198h24'

export const DeviceBadgeDimmerOn = createPicture(
  plain,
  'deviceBadgeBackground',
  ({ orangePrimary, orangeMutedBackground }) => (
    <G stroke={orangePrimary} strokeWidth={8}>
      <Path d={glass} fill={orangeMutedBackground} />
      <Path d={lines} />
      <Path d="M64 64 52 54M58 104H42M64 144l-12 10M192 64l12-10M198 104h16M192 144l12 10" />
    </G>
  ),
)

export const DeviceBadgeDimmerOff = createPicture(
  plain,
  'deviceBadgeBackground',
  ({ deviceBadgeVectorFill, deviceBadgeVectorStroke }) => (
    <G stroke={deviceBadgeVectorStroke} strokeWidth={8}>
      <Path d={glass} fill={deviceBadgeVectorFill} fillOpacity={0.4} />
      <Path d={lines} />
    </G>
  ),
)
