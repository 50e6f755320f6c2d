import { useTheme } from '@habitra/native-ui'
import Svg, { Ellipse, Path, Rect } from 'react-native-svg'

const light = { blob: '#E3F3F5', front: '#F3C98B', side: '#E0AE67', tape: '#FFFFFF', line: '#1E717B' }
const dark = { blob: '#24414A', front: '#B98B4E', side: '#93692F', tape: '#E8DFD2', line: '#9BD9E0' }

const PackagesEmptyIllustrationLight = () => <OpenBox colors={light} />
const PackagesEmptyIllustrationDark = () => <OpenBox colors={dark} />

export const PackagesEmptyIllustration = () =>
  useTheme().isDarkMode ? <PackagesEmptyIllustrationDark /> : <PackagesEmptyIllustrationLight />

/** A box with nothing in it. */
const OpenBox = ({ colors: { blob, front, side, tape, line } }: { colors: typeof light }) => (
  <Svg aria-hidden width={160} height={130} viewBox="0 0 160 130" fill="none">
    <Rect x={12} y={10} width={136} height={104} rx={50} fill={blob} />
    <Ellipse cx={80} cy={120} rx={50} ry={5} fill={blob} />
    <Path d="M42 60l38 14v42l-38-14z" fill={side} />
    <Path d="M118 60L80 74v42l38-14z" fill={front} />
    <Path d="M42 60l38-13 38 13-38 14z" fill={side} />
    <Path d="M42 60L28 48l38-14 14 13zM118 60l14-12-38-14-14 13z" fill={front} />
    <Path d="M95 79l8-3v12l-8 3z" fill={tape} />
    <Path d="M66 24l-3-8M80 22V12M94 24l3-8" stroke={line} strokeWidth={2.4} strokeLinecap="round" />
  </Svg>
)
