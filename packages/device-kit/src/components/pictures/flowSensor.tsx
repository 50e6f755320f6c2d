import { Circle, Path } from 'react-native-svg'
import { alert, createPicture, plain96 } from './createPicture'

const body = 'M100 62h40a8 8 0 0 1 8 8v116a8 8 0 0 1-8 8h-40a8 8 0 0 1-8-8V70a8 8 0 0 1 8-8Z'
/** Pointing down along the pipe lets the water run, lying across it stops it. */
const levers = {
  open: 'M108 140a12 12 0 0 1 24 0v60a12 12 0 0 1-24 0Z',
  closed: 'M120 128h72a12 12 0 0 1 0 24h-72a12 12 0 0 1 0-24Z',
}
const drops = 'M110 76c-7 9-9 13-9 17a9 9 0 0 0 18 0c0-4-2-8-9-17Zm21 14c-5 7-7 10-7 13a7 7 0 0 0 14 0c0-3-2-6-7-13Z'

const dry = (lever: string) =>
  createPicture(plain96, 'deviceBadgeBackground', ({ deviceBadgeVectorFill, deviceBadgeVectorStroke }) => (
    <>
      <Path d={body} fill={deviceBadgeVectorFill} stroke={deviceBadgeVectorStroke} strokeWidth={8} />
      <Path d={lever} fill={deviceBadgeVectorFill} stroke={deviceBadgeVectorStroke} strokeWidth={8} />
      <Circle cx={120} cy={140} r={5} fill={deviceBadgeVectorStroke} />
    </>
  ))

const leaking = (color: 'warningPrimary' | 'errorPrimary', lever: string) =>
  createPicture(alert, color, ({ primaryInverse, [color]: disc }) => (
    <>
      <Path d={body} stroke={primaryInverse} strokeWidth={8} />
      <Path d={lever} fill={disc} stroke={primaryInverse} strokeWidth={8} />
      <Circle cx={120} cy={140} r={5} fill={primaryInverse} />
      <Path d={drops} fill={primaryInverse} />
    </>
  ))

export const DeviceBadgeFlowSensorNoLeakOpen = dry(levers.open)
export const DeviceBadgeFlowSensorNoLeakClosed = dry(levers.closed)
export const DeviceBadgeFlowSensorLeakOpen = leaking('errorPrimary', levers.open)
export const DeviceBadgeFlowSensorLeakClosed = leaking('warningPrimary', levers.closed)
