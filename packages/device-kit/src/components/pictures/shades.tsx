import { Path, Rect } from 'react-native-svg'
import { createPicture, plain, plain188 } from './createPicture'

/** A window with its shade let down by some of its four slats. */
const shade = (slats: number, testID: string, disc = plain188) =>
  createPicture(
    disc,
    'deviceBadgeBackground',
    ({ deviceBadgeVectorFill, deviceBadgeVectorStroke }) => {
      const bottom = 88 + slats * 24
      const handle = 184 - slats * 14
      return (
        <>
          <Path d="M62 70h132" stroke={deviceBadgeVectorFill} strokeWidth={16} />
          <Path d="M74 78v110h92V78" stroke={deviceBadgeVectorFill} strokeWidth={8} />
          <Path d={`M186 78v${handle - 78}`} stroke={deviceBadgeVectorFill} strokeWidth={5} />
          <Rect x={181} y={handle} width={10} height={18} rx={5} fill={deviceBadgeVectorFill} />
          {Array.from({ length: slats }, (_, slat) => (
            <Rect key={slat} x={82} y={86 + slat * 24} width={76} height={19} rx={3} fill={deviceBadgeVectorStroke} />
          ))}
          {slats > 0 && slats < 4 && (
            <Path d={`M86 ${bottom}h68v${180 - bottom}H86Z`} stroke={deviceBadgeVectorFill} strokeWidth={5} />
          )}
          {slats === 0 && (
            <Path d="M86 88h68v92H86ZM100 128l24-24M104 152l36-36" stroke={deviceBadgeVectorStroke} strokeWidth={6} />
          )}
        </>
      )
    },
    testID,
  )

export const DeviceBadgeShadesClosed = shade(4, 'Closed Badge', plain)
export const DeviceBadgeShadesOpened75 = shade(3, 'Opened 75 Badge')
export const DeviceBadgeShadesOpened50 = shade(2, 'Opened 50 Badge')
export const DeviceBadgeShadesOpened25 = shade(1, 'Opened 25 Badge')
export const DeviceBadgeShadesOpened = shade(0, 'Opened Badge', plain)
