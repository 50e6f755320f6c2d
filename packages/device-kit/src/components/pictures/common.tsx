import { Circle, Path, Rect } from 'react-native-svg'
import { createPicture, plain, plain96 } from './createPicture'

export const DeviceBadgeUnknown = createPicture(plain, 'warningPrimary', ({ gray900 }) => (
  <>
    <Path d="M97 104a31 31 0 1 1 48 26c-11 7-17 13-17 26" stroke={gray900} strokeWidth={16} />
    <Circle cx={128} cy={184} r={11} fill={gray900} />
  </>
))

const signal = 'M60 100a96 96 0 0 1 136 0M80 120a68 68 0 0 1 96 0M100 140a40 40 0 0 1 56 0'

export const DeviceBadgeOffline = createPicture(plain, 'errorPrimary', ({ primaryInverse, errorPrimary }) => (
  <>
    <Path d={signal} stroke={primaryInverse} strokeWidth={12} />
    <Circle cx={128} cy={174} r={21} fill={primaryInverse} />
    <Path d="m120 166 16 16m0-16-16 16" stroke={errorPrimary} strokeWidth={7} />
  </>
))

export const DeviceBadgeOnline = createPicture(plain96, 'deviceBadgeBackground', ({ successPrimary }) => (
  <>
    <Path d={signal} stroke={successPrimary} strokeWidth={12} />
    <Circle cx={128} cy={170} r={14} fill={successPrimary} />
  </>
))

export const DeviceBadgeInvalid = createPicture({ ...plain, radius: 112 }, 'errorPrimary', ({ primaryInverse }) => (
  <>
    <Rect x={118} y={62} width={20} height={86} rx={10} fill={primaryInverse} />
    <Circle cx={128} cy={180} r={13} fill={primaryInverse} />
  </>
))

export const DeviceBadgeNoAccess = createPicture(
  plain,
  'deviceBadgeBackground',
  ({ deviceBadgeVectorFill, deviceBadgeVectorStroke }) => (
    <>
      <Path
        d="M128 60 184 80v46c0 34-24 58-56 72-32-14-56-38-56-72V80Z"
        fill={deviceBadgeVectorFill}
        stroke={deviceBadgeVectorStroke}
      />
      <Path d="m109 108 38 38m0-38-38 38" stroke={deviceBadgeVectorStroke} />
    </>
  ),
)

export const DeviceBadgeTampered = createPicture(
  { ...plain96, opacity: 0.4 },
  'deepPurplePrimary',
  ({ textPrimary }) => (
    <Path
      fill={textPrimary}
      fillRule="evenodd"
      d="M40 104c26-18 60-16 88-4 28-12 62-14 88 4 2 40-16 64-46 64-22 0-28-20-42-20s-20 20-42 20c-30 0-48-24-46-64Zm34 24c10-14 28-12 36 4-10 14-28 12-36-4Zm72 4c8-16 26-18 36-4-8 16-26 18-36 4Z"
    />
  ),
)
