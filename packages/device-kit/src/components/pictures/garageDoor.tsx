import { Circle, Path, Rect } from 'react-native-svg'
import { createPicture, plain } from './createPicture'

const frame = 'M62 188V98l66-28 66 28v90'

export const DeviceBadgeGarageDoorOpened = createPicture(
  plain,
  'deviceBadgeBackground',
  ({ deviceBadgeVectorFill, deviceBadgeVectorStroke, deviceBadgeBackground }) => (
    <>
      <Path d={frame} stroke={deviceBadgeVectorFill} strokeWidth={14} />
      <Path d="M84 112h88" stroke={deviceBadgeVectorStroke} />
      <Path
        fill={deviceBadgeVectorStroke}
        d="M104 134h48a6 6 0 0 1 6 4l7 18a10 10 0 0 1 5 9v24a4 4 0 0 1-4 4h-8a4 4 0 0 1-4-4v-5h-52v5a4 4 0 0 1-4 4h-8a4 4 0 0 1-4-4v-24a10 10 0 0 1 5-9l7-18a6 6 0 0 1 6-4Zm2 9-5 12h54l-5-12Z"
        fillRule="evenodd"
      />
      <Circle cx={101} cy={169} r={5} fill={deviceBadgeBackground} />
      <Circle cx={155} cy={169} r={5} fill={deviceBadgeBackground} />
    </>
  ),
)

export const DeviceBadgeGarageDoorClosed = createPicture(
  plain,
  'deviceBadgeBackground',
  ({ deviceBadgeVectorFill, deviceBadgeVectorStroke }) => (
    <>
      <Path d={frame} stroke={deviceBadgeVectorFill} strokeWidth={14} />
      {[108, 130, 152, 174].map((y) => (
        <Rect key={y} x={80} y={y} width={96} height={17} rx={3} fill={deviceBadgeVectorStroke} />
      ))}
    </>
  ),
)
