import { Circle, Path, Rect } from 'react-native-svg'
import { bright, Drawing, Plant } from './Drawing'

/** Guests at a door, and the code that opens it. */
export const GuestAccessIllustration = () => (
  <Drawing>
    {({ paper, edge, soft, ink }) => (
      <>
        <Path d="M80 183V62a50 50 0 0 1 100 0v121z" fill={soft} />
        <Path d="M90 183V62a40 40 0 0 1 80 0v121z" fill={bright.deep} />
        <Path
          d="M106 62a24 24 0 0 1 23-24v24zm25-24a24 24 0 0 1 23 24h-23zm-25 26h23v16h-23zm25 0h23v16h-23z"
          fill="#FFE3B8"
        />
        <Rect x={148} y={104} width={12} height={28} rx={6} fill={bright.white} />
        <Circle cx={154} cy={111} r={3} fill={bright.turquoise} />
        <Rect x={76} y={182} width={108} height={6} rx={3} fill={bright.amber} />

        <Path
          d="M178 26h56a14 14 0 0 1 14 14v16a14 14 0 0 1-14 14h-42l-14 13V70a14 14 0 0 1-12-14V40a14 14 0 0 1 12-14z"
          fill={paper}
          stroke={edge}
          strokeWidth={3}
          strokeLinejoin="round"
        />
        {[184, 199, 214, 229].map((x, index) => (
          <Circle key={x} cx={x} cy={48} r={5} fill={index < 3 ? bright.turquoise : edge} />
        ))}

        <Circle cx={33} cy={115} r={11} fill={bright.amber} />
        <Path d="M14 183v-34a19 19 0 0 1 38 0v34z" fill={bright.turquoise} />
        <Circle cx={58} cy={137} r={8} fill="#F2A65A" />
        <Path d="M44 183v-20a14 14 0 0 1 28 0v20z" fill={ink} />
        <Plant pot={ink} />
      </>
    )}
  </Drawing>
)
