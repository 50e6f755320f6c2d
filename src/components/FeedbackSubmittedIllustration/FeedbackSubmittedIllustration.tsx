import { useTheme } from '@habitra/native-ui'
import Svg, { Circle, Path, Rect } from 'react-native-svg'

const light = {
  ground: '#E3F3F5',
  paper: '#FFFFFF',
  edge: '#1E717B',
  line: '#C6D3D8',
  sent: '#32BDCD',
  star: '#F7C05A',
}
const dark = { ground: '#24414A', paper: '#16272D', edge: '#9BD9E0', line: '#4B646C', sent: '#1E717B', star: '#D9A441' }

const FeedbackSubmittedIllustrationLight = () => <SentMessage colors={light} />
const FeedbackSubmittedIllustrationDark = () => <SentMessage colors={dark} />

export const FeedbackSubmittedIllustration = () =>
  useTheme().isDarkMode ? <FeedbackSubmittedIllustrationDark /> : <FeedbackSubmittedIllustrationLight />

/** A message with a star that has arrived. */
const SentMessage = ({ colors: { ground, paper, edge, line, sent, star } }: { colors: typeof light }) => (
  <Svg aria-hidden width={200} height={160} viewBox="0 0 200 160" fill="none">
    <Rect x={14} y={16} width={172} height={128} rx={62} fill={ground} />
    <Path
      d="M52 34h92a12 12 0 0 1 12 12v52a12 12 0 0 1-12 12H90l-22 20v-20H52a12 12 0 0 1-12-12V46a12 12 0 0 1 12-12z"
      fill={paper}
      stroke={edge}
      strokeWidth={3}
      strokeLinejoin="round"
    />
    <Path d="M68 50l5.3 10.7 11.8 1.7-8.5 8.3 2 11.7L68 76.900l-10.6 5.5 2-11.7-8.5-8.3 11.8-1.700z" fill={star} />
    <Path d="M96 58h44M96 72h34M56 94h72" stroke={line} strokeWidth={6} strokeLinecap="round" />
    <Circle cx={150} cy={112} r={21} fill={sent} stroke={paper} strokeWidth={4} />
    <Path
      d="M141 112.500l6.5 6.5 12-13"
      stroke="#FFFFFF"
      strokeWidth={4.5}
      strokeLinecap="round"
      strokeLinejoin="round"
    />
  </Svg>
)
