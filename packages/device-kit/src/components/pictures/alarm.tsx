import { Circle, G, Path, Rect } from 'react-native-svg'
import { createPicture, plain188 } from './createPicture'

const shield = 'M128 46c20 15 42 22 64 24v56c0 42-24 68-64 86-40-18-64-44-64-86V70c22-2 44-9 64-24Z'

export const DeviceBadgeAlarmArmed = createPicture(
  plain188,
  'deviceBadgeBackground',
  ({ successPrimary, successMutedBackground }) => (
    <G stroke={successPrimary}>
      <Path d={shield} fill={successMutedBackground} />
      <Path d="m100 128 20 20 38-40" strokeWidth={14} />
    </G>
  ),
)

export const DeviceBadgeAlarmDisarmed = createPicture(
  plain188,
  'deviceBadgeBackground',
  ({ deviceBadgeVectorFill, deviceBadgeVectorStroke }) => (
    <G stroke={deviceBadgeVectorStroke}>
      <Path d={shield} fill={deviceBadgeVectorFill} fillOpacity={0.3} />
      <Path d="m106 106 44 44m0-44-44 44" strokeWidth={14} />
    </G>
  ),
)

export const DeviceBadgeAlarmTriggered = createPicture(
  plain188,
  'errorMutedBackground',
  ({ errorPrimary, primaryInverse }) => (
    <>
      <Circle cx={128} cy={128} r={104.72} fill={errorPrimary} />
      <G transform="translate(23 22) scale(0.82)">
        <Path d={shield} stroke={primaryInverse} strokeWidth={11} />
        <Rect x={119} y={84} width={18} height={58} rx={9} fill={primaryInverse} />
        <Circle cx={128} cy={164} r={11} fill={primaryInverse} />
      </G>
    </>
  ),
)
