import { useTheme } from '@habitra/native-ui'
import Svg, { Circle, Path, Rect } from 'react-native-svg'

/** An address book, from which a guest is taken. */
export function ContactsCalloutIllustration() {
  return useTheme().isDarkMode ? <ContactsCalloutIllustrationDark /> : <ContactsCalloutIllustrationLight />
}

const ContactsCalloutIllustrationLight = () => <Picture paper="#FFFFFF" edge="#E3D8CA" soft="#F1E9DE" />
const ContactsCalloutIllustrationDark = () => <Picture paper="#2B3139" edge="#4A525D" soft="#3A414A" />

const turquoise = '#32BDCD'
const deep = '#1E717B'
const amber = '#FFC978'

const Picture = ({ paper, edge, soft }: Record<'paper' | 'edge' | 'soft', string>) => (
  <Svg aria-hidden width={200} height={120} viewBox="0 0 200 120" fill="none">
    <Rect x={14} y={8} width={96} height={104} rx={10} fill={deep} />
    <Rect x={24} y={8} width={86} height={104} rx={8} fill={paper} stroke={edge} strokeWidth={2} />
    {[28, 52, 76].map((y) => (
      <Rect key={y} x={8} y={y} width={14} height={8} rx={4} fill={amber} />
    ))}
    {[26, 54, 82].map((y, index) => (
      <Row key={y} y={y} face={index === 1 ? turquoise : edge} lines={index === 1 ? edge : soft} />
    ))}
    <Path d="M118 60h22m-8-8 8 8-8 8" stroke={turquoise} strokeWidth={4} strokeLinecap="round" strokeLinejoin="round" />
    <Rect x={150} y={30} width={42} height={60} rx={8} fill={soft} stroke={edge} strokeWidth={2} />
    <Circle cx={171} cy={50} r={8} fill={turquoise} />
    <Path d="M157 78a14 14 0 0 1 28 0z" fill={turquoise} />
  </Svg>
)

const Row = ({ y, face, lines }: { y: number; face: string; lines: string }) => (
  <>
    <Circle cx={44} cy={y + 6} r={8} fill={face} />
    <Rect x={60} y={y} width={38} height={4} rx={2} fill={lines} />
    <Rect x={60} y={y + 8} width={26} height={4} rx={2} fill={lines} />
  </>
)
