import { useTheme } from '@habitra/native-ui'
import Svg, { Circle, Ellipse, Path, Rect } from 'react-native-svg'

const light = { ground: '#F0F2F4', house: '#BFE4E6', detail: '#FFFFFF', line: '#4A525D' }
const dark = { ground: '#2B3139', house: '#1E5F66', detail: '#14181D', line: '#C9D0D8' }

/** Somebody leaves home, where the thermostat stays behind. */
export function AwayModeSettingsNotConfiguredIllustration() {
  const { ground, house, detail, line } = useTheme().isDarkMode ? dark : light
  const stroke = { stroke: line, strokeWidth: 2, strokeLinecap: 'round', strokeLinejoin: 'round' } as const
  return (
    <Svg aria-hidden width={151} height={130} viewBox="0 0 151 130" fill="none">
      <Path d="M12 66C6 34 32 10 68 8s72 10 78 44-10 62-48 70S18 104 12 66Z" fill={ground} />

      <Path d="M26 76v24" {...stroke} />
      <Ellipse cx={26} cy={66} rx={12} ry={17} fill="#6CBF84" />
      <Path d="M26 49a12 17 0 0 1 0 34Z" fill="#4A9E66" />

      <Path d="M46 52 71 30l25 22v48H46Z" fill={house} />
      <Path d="M39 57 71 28l32 29" {...stroke} strokeWidth={3} />
      <Path d="M16 100h94" {...stroke} />

      <Rect x={53} y={72} width={15} height={28} rx={2} fill={detail} />
      <Circle cx={64} cy={87} r={1.5} fill={line} />
      <Path d="M79 62a4 4 0 0 1 8 0v19a7 7 0 1 1-8 0Z" fill={detail} {...stroke} strokeWidth={1.5} />
      <Path d="M83 72v14" stroke="#E5674B" strokeWidth={3} strokeLinecap="round" />
      <Circle cx={83} cy={87} r={3.5} fill="#E5674B" />
      <Path d="M90 63h3M90 69h3M90 75h3" {...stroke} strokeWidth={1.5} />

      <Path d="M60 104c4 10 20 9 32 8s26-4 46 8" {...stroke} strokeWidth={1.5} strokeDasharray="3 4" />
      <Circle cx={120} cy={74} r={4.5} fill={line} />
      <Path d="M119 83v12" stroke="#32A6AE" strokeWidth={7} strokeLinecap="round" />
      <Path d="m119 99-5 12M119 99l6 11M120 84l7 7M118 84l-6 8" {...stroke} strokeWidth={2.5} />

      <Path d="M112 24v8M108 28h8M30 28v6M27 31h6M134 52v6M131 55h6" {...stroke} strokeWidth={1.5} />
      <Circle cx={92} cy={20} r={2} stroke={line} strokeWidth={1.5} />
      <Circle cx={128} cy={36} r={1.5} fill={line} />
      <Circle cx={48} cy={22} r={1.5} fill={line} />
      <Path d="m62 14 1.5 3 3 1.5-3 1.5L62 23l-1.5-3-3-1.5 3-1.5Z" fill="#F5C163" />
    </Svg>
  )
}
