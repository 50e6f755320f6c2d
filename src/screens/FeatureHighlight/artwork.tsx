import Svg, { Circle, Path } from 'react-native-svg'

/** A party popper. */
export const PartyIcon = ({ color }: { color: string }) => (
  <Svg aria-hidden width={51} height={50} viewBox="0 0 51 50" fill="none">
    <Path
      d="M15.5 17.5 4.2 44.3a1.6 1.6 0 0 0 2 2.1L33 35.1M15.5 17.5c3.2-1.4 8.5 1 12.7 5.1s6.3 9.4 4.8 12.5M15.5 17.5c-1.4 3.1.7 8.3 4.9 12.5s9.5 6.5 12.6 5.1M11.6 26.8l12.2 12.1M7.8 35.8l7 6.9"
      stroke={color}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path
      d="M27 15c2.5-2.6 2.7-6.4.4-10M35.5 23.5c2.6-4.2 6.3-5.3 10.5-3.3M33 16.5 40 9.5"
      stroke={color}
      strokeWidth={3}
      strokeLinecap="round"
    />
    {[
      [17, 7],
      [36, 4],
      [47, 11],
      [44, 31],
    ].map(([x, y]) => (
      <Circle key={x} cx={x} cy={y} r={2.5} fill={color} />
    ))}
  </Svg>
)

export const SparkleIcon = () => (
  <Svg aria-hidden width={51} height={43} viewBox="0 0 51 43" fill="#32BDCD">
    <Path d="M20 5c1.8 10.5 5.5 14.2 16 16-10.5 1.8-14.2 5.5-16 16-1.8-10.5-5.5-14.2-16-16 10.5-1.8 14.2-5.5 16-16z" />
    <Path d="M40 1c.9 5.3 2.7 7.1 8 8-5.3.9-7.1 2.7-8 8-.9-5.3-2.7-7.1-8-8 5.3-.9 7.1-2.7 8-8z" />
    <Path d="M41 28c.7 4 2 5.3 6 6-4 .7-5.3 2-6 6-.7-4-2-5.3-6-6 4-.7 5.3-2 6-6z" />
  </Svg>
)
