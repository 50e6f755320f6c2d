/*
 * Draws the pictures of the network set-up as SVG in the colours of the light or dark theme.
 * HubPicture lays down two circles and the hub; signal, lens, cable or tick come in as children,
 * which are painted later and so lie on top. EthernetIllustration draws its own scene on a wider
 * canvas. Coordinates belong to the viewBox, so a new width or height leaves the paths alone.
 */
import { useTheme } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import Svg, { Circle, Path, Rect } from 'react-native-svg'

/**
 * blue and green hold the outer circle first, then the inner one. The dark palette needs the same
 * keys, since useColours returns either.
 */
const light = {
  blue: ['#E3F3F5', '#C4E8EC'],
  green: ['#E4F5EA', '#C5E9D1'],
  front: '#FFFFFF',
  edge: '#5B6B73',
  signal: '#1E717B',
  done: '#2E8B57',
} as const
const dark = {
  blue: ['#1D3239', '#24414A'],
  green: ['#1E3528', '#284A36'],
  front: '#16272D',
  edge: '#A9B7BD',
  signal: '#9BD9E0',
  done: '#5CC98A',
} as const

const useColours = () => (useTheme().isDarkMode ? dark : light)

interface PictureProps {
  width?: number | `${number}%`
  height?: number
}

interface HubPictureProps extends PictureProps {
  ground: 'blue' | 'green'
  children: ReactNode
}

/** The hub with its light, inside two circles. */
function HubPicture({ width = 338, height = 250, ground, children }: HubPictureProps) {
  const colours = useColours()
  // The ground picks the circles and also the ring on the hub: done on green, signal on blue.
  const [outer, inner] = colours[ground]
  return (
    <Svg aria-hidden width={width} height={height} viewBox="0 0 251 251" fill="none">
      <Circle cx={125} cy={125} r={122} fill={outer} />
      <Circle cx={125} cy={125} r={90} fill={inner} />
      <Rect x={78} y={122} width={94} height={62} rx={14} fill={colours.front} stroke={colours.edge} strokeWidth={3} />
      <Circle cx={125} cy={153} r={11} stroke={colours[ground === 'green' ? 'done' : 'signal']} strokeWidth={4} />
      {children}
    </Svg>
  )
}

function Signal() {
  const { signal } = useColours()
  return (
    <>
      <Path d="M93 82a45 45 0 0 1 64 0M104 93a30 30 0 0 1 42 0" stroke={signal} strokeWidth={5} strokeLinecap="round" />
      <Circle cx={125} cy={106} r={5} fill={signal} />
    </>
  )
}

/**
 * The cable starts at 125,184, the middle of the hub's lower edge (122 + 62), and ends at 211,218,
 * just outside the outer circle.
 */
export const NetworkSetupIllustration = (props: PictureProps) => (
  <HubPicture {...props} ground="blue">
    <Signal />
    <Cable d="M125 184v22q0 12 12 12h74" />
  </HubPicture>
)

export function SearchingWifiIllustration(props: PictureProps) {
  const { edge, front } = useColours()
  return (
    <HubPicture {...props} ground="blue">
      <Signal />
      <Circle cx={178} cy={92} r={22} fill={front} fillOpacity={0.6} stroke={edge} strokeWidth={5} />
      <Path d="m194 108 18 18" stroke={edge} strokeWidth={8} strokeLinecap="round" />
    </HubPicture>
  )
}

export const WifiConnectingIllustration = (props: PictureProps) => (
  <HubPicture {...props} ground="blue">
    <Signal />
  </HubPicture>
)

export function WifiConnectedIllustration(props: PictureProps) {
  const { done, front } = useColours()
  return (
    <HubPicture {...props} ground="green">
      <Circle cx={172} cy={182} r={22} fill={done} stroke={front} strokeWidth={4} />
      <Path d="m162 182 7 7 13-14" stroke={front} strokeWidth={5} strokeLinecap="round" strokeLinejoin="round" />
    </HubPicture>
  )
}

/** The hub, and a cable to the router. */
export function EthernetIllustration() {
  // The cable joins both boxes from below: it leaves the hub at 110,138 and comes up at x 258 (110
  // + 18 + 112 + 18), the middle of the router's box, which runs from 208 to 308.
  const { front, edge, signal, blue } = useColours()
  const box = { fill: front, stroke: edge, strokeWidth: 3 }
  return (
    <Svg aria-hidden width="100%" height={230} viewBox="0 0 375 230" fill="none">
      <Rect x={20} y={20} width={335} height={190} rx={95} fill={blue[0]} />
      <Cable d="M110 138v22q0 18 18 18h112q18 0 18-18v-22" />
      <Rect x={64} y={78} width={92} height={60} rx={14} {...box} />
      <Circle cx={110} cy={108} r={11} stroke={signal} strokeWidth={4} />
      <Path d="M226 98V62M290 98V62" stroke={edge} strokeWidth={4} strokeLinecap="round" />
      <Rect x={208} y={98} width={100} height={40} rx={8} {...box} />
      <Path d="M224 118h.01M238 118h.01M252 118h.01" stroke={signal} strokeWidth={7} strokeLinecap="round" />
    </Svg>
  )
}

/**
 * Assigned after the components that use it, which works because they read it when they render,
 * not when the module loads.
 */
const Cable = ({ d }: { d: string }) => (
  <Path d={d} stroke={useColours().signal} strokeWidth={5} strokeLinecap="round" />
)
