import { Circle, G, Path } from 'react-native-svg'
import { createPicture, plain, plain96 } from './createPicture'

const quarters = [0, 90, 180, 270]
const sixths = [0, 60, 120, 180, 240, 300]
const turned = (angles: number[], path: string) =>
  angles.map((angle) => <Path key={angle} d={path} transform={`rotate(${angle} 128 128)`} />)

export const DeviceBadgeThermostatFan = createPicture(
  plain96,
  'deviceBadgeBackground',
  ({ deviceBadgeVectorFill, deviceBadgeVectorStroke }) => (
    <>
      <Circle cx={128} cy={128} r={12} fill={deviceBadgeVectorFill} />
      <G stroke={deviceBadgeVectorStroke} strokeWidth={8}>
        <Circle cx={128} cy={128} r={14} />
        {turned(quarters, 'M124 113C100 104 98 66 126 58c22-5 36 14 28 30-6 12-16 16-18 27')}
      </G>
      <G stroke={deviceBadgeVectorFill} strokeWidth={7}>
        {turned(quarters, 'M186 62a88 88 0 0 1 14 16')}
      </G>
    </>
  ),
)

/** On a disc with a radius of 70. */
export const letterA = 'M98 164 128 88l30 76M109 140h38'

export const DeviceBadgeThermostatAuto = createPicture(
  plain,
  'deviceBadgeBackground',
  ({ purpleMutedBackground, purplePrimary }) => (
    <>
      <Circle cx={128} cy={128} r={70} fill={purpleMutedBackground} fillOpacity={0.4} />
      <G stroke={purplePrimary}>
        <Circle cx={128} cy={128} r={70} strokeWidth={8} />
        <Path d={letterA} strokeWidth={12} />
      </G>
    </>
  ),
)

const star = (radius: number) =>
  `M${Array.from({ length: 12 }, (_, point) => {
    const distance = point % 2 ? radius * 0.58 : radius
    const angle = (point * Math.PI) / 6
    return `${128 + distance * Math.sin(angle)} ${128 - distance * Math.cos(angle)}`
  }).join('L')}Z`

export const DeviceBadgeThermostatCool = createPicture(
  plain,
  'deviceBadgeBackground',
  ({ bluePrimary, blueMutedBackground }) => (
    <>
      <G stroke={bluePrimary} strokeWidth={9}>
        {turned(sixths, 'M128 106V52M110 58l18 18 18-18')}
        <Path d={star(26)} />
      </G>
      <Path d={star(18)} fill={blueMutedBackground} />
    </>
  ),
)

const flame = {
  outer: 'M136 50c6 30 46 48 46 94a54 54 0 0 1-108 0c0-24 12-38 22-54 4 12 10 18 18 20 2-24 8-44 22-60Z',
  inner: 'M130 130c4 14 20 20 20 38a22 22 0 0 1-44 0c0-14 18-20 24-38Z',
}

export const DeviceBadgeThermostatHeat = createPicture(plain, 'deviceBadgeBackground', ({ redSalmonPrimary }) => (
  <>
    <Path d={flame.outer + flame.inner} fill={redSalmonPrimary} fillRule="evenodd" />
    <Path d={flame.inner} fill={redSalmonPrimary} fillOpacity={0.4} />
  </>
))

const bolt = 'M142 52 84 140h36l-8 64 60-90h-38Z'

export const DeviceBadgeThermostatOff = createPicture(
  plain,
  'deviceBadgeBackground',
  ({ deviceBadgeVectorFill, deviceBadgeVectorStroke }) => (
    <>
      <Path d={bolt} fill={deviceBadgeVectorFill} />
      <Path d={`${bolt}M66 70 190 186`} stroke={deviceBadgeVectorStroke} />
    </>
  ),
)

const crown = 'M84 86c20 16 26 34 26 50a26 26 0 0 1-52 0c0-16 6-34 26-50Z'

export const DeviceBadgeThermostatAway = createPicture(
  plain,
  'deviceBadgeBackground',
  ({ greenPrimary, greenMutedBackground }) => (
    <>
      <Path d={crown} fill={greenMutedBackground} />
      <G stroke={greenPrimary} strokeWidth={9}>
        <Path d="m98 92 44-34 58 46M188 96v90h-84M138 186v-40h26v40" />
        <Path d={crown} />
        <Path d="M84 190v-60M84 150l-12-12M84 142l11-10" strokeWidth={7} />
      </G>
    </>
  ),
)

const shield = 'M128 52 190 74v50c0 38-26 64-62 80-36-16-62-42-62-80V74Z'
const smallFlame = {
  outer: 'M132 84c4 18 28 28 28 56a32 32 0 0 1-64 0c0-14 8-22 14-32 2 8 6 11 10 12 1-14 4-27 12-36Z',
  inner: 'M129 132c2 8 12 12 12 23a13 13 0 0 1-26 0c0-9 11-12 14-23Z',
}

export const DeviceBadgeThermostatEmergencyHeat = createPicture(
  plain96,
  'deviceBadgeBackground',
  ({ errorPrimaryInverse, errorSecondary, error300 }, isDarkMode) => (
    <>
      <Path d={smallFlame.inner} fill={isDarkMode ? errorSecondary : errorPrimaryInverse} />
      <Path d={smallFlame.outer + shield} stroke={isDarkMode ? error300 : errorSecondary} strokeWidth={8} />
    </>
  ),
)
