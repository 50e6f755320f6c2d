import { View } from 'react-native'
import { Typography } from '../Typography'
import { circleSize } from './geometry'
import { toHourInputFormat } from './timeFields'

interface RingProps {
  /** Clockwise, the first one at the top. */
  numbers: string[]
  markedNumber?: string
  radius: number
  boxSize: number
  fontSize?: number
}

function Ring({ numbers, markedNumber, radius, boxSize, fontSize }: RingProps) {
  return numbers.map((number, index) => {
    const angle = (index / 12) * 2 * Math.PI
    const left = Math.round(circleSize / 2 + radius * Math.sin(angle)) - boxSize / 2
    const top = Math.round(circleSize / 2 - radius * Math.cos(angle)) - boxSize / 2
    const box = { width: boxSize, height: boxSize, alignItems: 'center', justifyContent: 'center' } as const
    return (
      <View key={number} style={[box, { position: 'absolute', left, top }]}>
        <Typography
          selectable={false}
          color={number === markedNumber ? 'textPrimaryInverse' : undefined}
          style={fontSize ? { fontSize } : undefined}
        >
          {number}
        </Typography>
      </View>
    )
  })
}

const places = Array.from({ length: 12 }, (_, index) => index)
const outerHours = places.map((place) => String(place || 12))
const innerHours = places.map((place) => (place ? String(place + 12) : '00'))

const outer = { radius: circleSize / 2.5, boxSize: 50 }
const inner = { radius: circleSize / 4, boxSize: 40, fontSize: 13 }

export function AnalogClockHours({ is24Hour = false, hours }: { is24Hour?: boolean; hours: number }) {
  const hour = String(toHourInputFormat(hours, is24Hour) || (is24Hour ? '00' : 12))
  return (
    <>
      <Ring {...outer} numbers={outerHours} markedNumber={hour} />
      {is24Hour && <Ring {...inner} numbers={innerHours} markedNumber={hour} />}
    </>
  )
}

interface MinutesProps {
  minutes: number
  /** How the full hour is written. */
  zero?: string
}

export function AnalogClockMinutes({ minutes, zero = '00' }: MinutesProps) {
  const numbers = places.map((place) => (place ? String(place * 5) : zero))
  // A number is under the hand's end also a minute before and after it.
  const isUnderHand = (minutes + 1) % 5 <= 2
  const marked = isUnderHand ? numbers[Math.floor((minutes + 1) / 5) % 12] : undefined
  return <Ring {...outer} numbers={numbers} markedNumber={marked} />
}
