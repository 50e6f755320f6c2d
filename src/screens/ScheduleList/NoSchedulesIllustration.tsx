import { useTheme } from '@habitra/native-ui'
import Svg, { Circle, G, Path, Rect, Text } from 'react-native-svg'

const light = { pill: '#1E717B', label: '#FBFCFD', disc: '#EDF3F5', ring: '#009AC8', mark: '#9A9EAA' }
const dark = { ...light, disc: '#2D3238' }

/** A day in the home: at each hour a device does its part. */
export function NoSchedulesIllustration() {
  const { pill, label, disc, ring, mark } = useTheme().isDarkMode ? dark : light
  return (
    <Svg aria-hidden width={187} height={379} viewBox="0 0 187 379" fill="none">
      <Path
        d="M154 38c0 34-8 50-28 50H62a38 38 0 0 0 0 78h64a36 36 0 0 1 0 72H62a38 38 0 0 0 0 76h64c18 0 28 8 28 24"
        stroke={ring}
        strokeWidth={1.5}
        strokeDasharray="2 6"
        strokeLinecap="round"
      />
      {stops.map(({ time, picture }, index) => {
        const isRight = index % 2 === 0
        const y = 38 + index * 75
        const x = isRight ? 154 : 33
        return (
          <G key={time}>
            <Rect x={isRight ? 4 : 90} y={y - 12} width={93} height={24} rx={12} fill={pill} />
            <Text x={isRight ? 50 : 136} y={y + 4} fontSize={11} fontWeight="600" textAnchor="middle" fill={label}>
              {time}
            </Text>
            <Circle cx={x} cy={y} r={30} fill={disc} />
            <Circle cx={x} cy={y} r={29.5} stroke={ring} strokeDasharray="2 6" strokeLinecap="round" />
            <G x={x - 12} y={y - 12}>
              {picture}
            </G>
          </G>
        )
      })}
      {stars.map(([x, y]) => (
        <G key={y} x={x} y={y}>
          <Path d="m5 0 1.5 3.5L10 5 6.5 6.5 5 10 3.5 6.5 0 5l3.5-1.5Z" stroke="#32BDCD" />
        </G>
      ))}
      {rings.map(([x, y], index) => (
        <Circle key={y} cx={x} cy={y} r={2.5} stroke={index ? mark : '#32BDCD'} strokeWidth={1.24} />
      ))}
    </Svg>
  )
}

const stars = [
  [76, 66],
  [110, 218],
  [66, 292],
] as const
const rings = [
  [104, 70],
  [80, 146],
  [116, 150],
  [98, 300],
] as const

const line = { stroke: '#1E9AA6', strokeWidth: 1.8, strokeLinecap: 'round', strokeLinejoin: 'round' } as const

const stops = [
  {
    time: '6:30 AM',
    picture: <Path d="M9 4a3 3 0 0 1 6 0v9a5 5 0 1 1-6 0ZM12 9v8" {...line} />,
  },
  {
    time: '8:15 AM',
    picture: <Path d="M5 10h14v11H5ZM8 10V7a4 4 0 0 1 8 0v3M12 14v3" {...line} />,
  },
  {
    time: '12:00 PM',
    picture: <Path d="M3 3h18M5 3v14h14V3M5 7h14M5 11h14M12 17v4" {...line} />,
  },
  {
    time: '5:45 PM',
    picture: <Path d="M2 10 12 3l10 7v11H2ZM6 21v-8h12v8M6 17h12" {...line} />,
  },
  {
    time: '10:00 PM',
    picture: <Path d="M9 17a7 7 0 1 1 6 0v2H9ZM10 22h4" {...line} />,
  },
]
