import { G, Path } from 'react-native-svg'
import { createPicture, plain } from './createPicture'

const body = 'M90 114h76a12 12 0 0 1 12 12v54a12 12 0 0 1-12 12H90a12 12 0 0 1-12-12v-54a12 12 0 0 1 12-12Z'
const keyhole = 'M128 144v18'
const openShackle = 'M98 114V72a16 16 0 0 1 16-16h28a16 16 0 0 1 16 16v6'

export const DeviceBadgeLockLocked = createPicture(
  plain,
  'deviceBadgeBackground',
  ({ warningPrimary, warningMutedBackground }) => (
    <G stroke={warningPrimary}>
      <Path d="M98 114V82a16 16 0 0 1 16-16h28a16 16 0 0 1 16 16v32" />
      <Path d={body} fill={warningMutedBackground} />
      <Path d={keyhole} />
    </G>
  ),
)

export const DeviceBadgeLockUnlocked = createPicture(
  plain,
  'deviceBadgeBackground',
  ({ warningPrimary, warningMutedBackground }) => (
    <G stroke={warningPrimary} transform="rotate(-14 128 128)">
      <Path d={openShackle} />
      <Path d={body} fill={warningMutedBackground} />
      <Path d={keyhole} />
    </G>
  ),
)

export const DeviceBadgeLockJammed = createPicture(plain, 'errorPrimary', ({ primaryInverse }) => (
  <G stroke={primaryInverse} transform="rotate(-14 128 128)">
    <Path d={openShackle} />
    <Path d={body} />
    <Path d={keyhole} />
    <Path d="m176 84 16 16m0-16-16 16" strokeWidth={8} />
  </G>
))
