import { useTheme } from '@habitra/native-ui'
import Svg, { Path, Rect, Text } from 'react-native-svg'

export const SequentialCodeExampleIllustration = () => <CrossedOutCode digits="654321" />
export const SameCodeExampleIllustration = () => <CrossedOutCode digits="111111" />

const red = '#F44336'
const [width, height] = [248, 102]

/** The rule beside it says in words what is wrong with the code. */
function CrossedOutCode({ digits }: { digits: string }) {
  const { semibold } = useTheme().fonts
  return (
    <Svg aria-hidden width={width} height={height} viewBox={`0 0 ${width} ${height}`} fill="none">
      <Rect
        x={1}
        y={1}
        width={width - 2}
        height={height - 2}
        rx={4}
        stroke={red}
        strokeOpacity={0.34}
        strokeWidth={2}
      />
      <Path d={`M2 2 ${width - 2} ${height - 2}M${width - 2} 2 2 ${height - 2}`} stroke={red} strokeOpacity={0.34} />
      {[...digits].map((digit, place) => (
        <Text key={place} x={39 + 34 * place} y={63} textAnchor="middle" fontSize={34} {...semibold} fill={red}>
          {digit}
        </Text>
      ))}
    </Svg>
  )
}
