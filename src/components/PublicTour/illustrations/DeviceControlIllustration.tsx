import { Circle, Path, Rect } from 'react-native-svg'
import { bright, Drawing, Plant } from './Drawing'

/** A phone with a lock and two switches, between a lamp and a thermostat. */
export const DeviceControlIllustration = () => (
  <Drawing>
    {({ paper, edge, soft, ink }) => (
      <>
        <Circle cx={47} cy={72} r={36} fill={bright.amber} opacity={0.2} />
        <Path d="M47 74h4v106h-4z" fill={ink} />
        <Path d="M35 46h28l12 30a2 2 0 0 1-2 3H25a2 2 0 0 1-2-3z" fill={bright.amber} />
        <Rect x={33} y={178} width={32} height={5} rx={2.5} fill={ink} />

        <Rect x={87} y={12} width={86} height={171} rx={16} fill={paper} stroke={edge} strokeWidth={3} />
        <Rect x={118} y={21} width={24} height={5} rx={2.5} fill={edge} />
        <Rect x={98} y={37} width={64} height={46} rx={10} fill={bright.turquoise} />
        <Path
          d="M123 58v-4a7 7 0 0 1 14 0v4h1a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2h-16a2 2 0 0 1-2-2v-9a2 2 0 0 1 2-2zm3 0h8v-4a4 4 0 0 0-8 0z"
          fill={bright.white}
        />
        <Rect x={98} y={91} width={64} height={36} rx={10} fill={soft} />
        <Circle cx={112} cy={109} r={7} fill={bright.amber} />
        <Rect x={132} y={102} width={22} height={14} rx={7} fill={bright.turquoise} />
        <Circle cx={147} cy={109} r={5} fill={bright.white} />
        <Rect x={98} y={135} width={64} height={36} rx={10} fill={soft} />
        <Circle cx={112} cy={153} r={7} fill={bright.deep} />
        <Rect x={132} y={146} width={22} height={14} rx={7} fill={edge} />
        <Circle cx={139} cy={153} r={5} fill={bright.white} />

        <Circle cx={213} cy={66} r={32} fill={paper} stroke={edge} strokeWidth={3} />
        <Path d="M198.9 80.1a20 20 0 1 1 28.2 0" stroke={soft} strokeWidth={6} strokeLinecap="round" />
        <Path d="M198.9 80.1A20 20 0 0 1 213 46" stroke={bright.amber} strokeWidth={6} strokeLinecap="round" />
        <Circle cx={213} cy={66} r={6} fill={ink} />
        <Plant pot={ink} />
      </>
    )}
  </Drawing>
)
