import Svg, { Circle, Path } from 'react-native-svg'

/** A party popper. */
export const PartyIcon = ({ color }: { color: string }) => (
  <Svg aria-hidden width={51} height={50} viewBox="0 0 51 50" fill="none">
    <Path
      d="M15.5 17.5 4.2 44.3a1.6 1.6 0 0 0 2 2.1L33 35.1M15.5 17.5c3.2-1.4 8.500 1 12.700 5.100s6.300 9.400 4.800 12.500M15.500 17.500c-1.400 3.100.7 8.300 4.900 12.500s9.500 6.500 12.600 5.100M11.600 26.800l12.200 12.100M7.800 35.800l7 6.900"
      stroke={color}
      strokeWidth={3}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
    <Path
      d="M27 15c2.500-2.600 2.700-6.400.4-10M35.500 23.500c2.600-4.200 6.300-5.300 10.500-3.300M33 16.500 40 9.500"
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
    <Path d="M20 5c1.800 10.500 5.500 14.200 16 16-10.500 1.800-14.200 5.500-16 16-1.800-10.500-5.500-14.200-16-16 10.500-1.800 14.200-5.500 16-16z" />
    <Path d="M40 1c.9 5.300 2.700 7.100 8 8-5.300.9-7.100 2.700-8 8-.9-5.300-2.700-7.100-8-8 5.300-.9 7.100-2.700 8-8z" />
    <Path d="M41 28c.7 4 2 5.300 6 6-4 .7-5.300 2-6 6-.7-4-2-5.300-6-6 4-.7 5.300-2 6-6z" />
  </Svg>
)
