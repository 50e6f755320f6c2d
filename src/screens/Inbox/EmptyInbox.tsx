import { useTheme } from '@habitra/native-ui'
import Svg, { Circle, Ellipse, Path } from 'react-native-svg'
import { EmptyState } from '../../components/EmptyState'
import { localeStrings } from './strings'

export const EmptyInbox = () => (
  <EmptyState
    picture={<EmptyInboxIllustration />}
    title={localeStrings.no_notifications_title}
    text={localeStrings.no_notifications_text}
  />
)

const light = { blob: '#E3F3F5', bell: '#FFFFFF', line: '#1E717B', shadow: '#CFE3E6', star: '#FFC978' }
const dark = { blob: '#24414A', bell: '#2B3139', line: '#9BD9E0', shadow: '#1B3037', star: '#D9A24F' }

const EmptyInboxIllustrationLight = () => <Bell colors={light} />
const EmptyInboxIllustrationDark = () => <Bell colors={dark} />

const EmptyInboxIllustration = () =>
  useTheme().isDarkMode ? <EmptyInboxIllustrationDark /> : <EmptyInboxIllustrationLight />

/** A bell that has nothing to ring for. */
function Bell({ colors: { blob, bell, line, shadow, star } }: { colors: typeof light }) {
  const drawn = { stroke: line, strokeWidth: 2.4, strokeLinecap: 'round', strokeLinejoin: 'round' } as const
  return (
    <Svg aria-hidden width={126} height={121} viewBox="0 0 126 121" fill="none">
      <Path d="M18 62c-6-24 14-48 42-50s52 14 53 42-19 48-49 48-40-16-46-40z" fill={blob} />
      <Ellipse cx={64} cy={110} rx={30} ry={4} fill={shadow} />
      <Path
        d="M44 80c5-5 4-12 3-21-1-11 5-19 14-21s18 4 21 15c2 9 5 15 12 17L44 80zM63 77a6.5 6.5 0 0 0 12.6-2.600M60 38l-1-4.5"
        fill={bell}
        {...drawn}
      />
      <Path d="M33 47c1-7 4-12 9-16M26 44c2-9 6-16 12-21" {...drawn} />
      <Circle cx={84} cy={42} r={11} fill="#F2855A" />
      <Ellipse cx={84} cy={42} rx={3.4} ry={4.8} stroke="#FFFFFF" strokeWidth={2.2} />
      <Path d="M104 74l1.5 4 4 1.5-4 1.5-1.5 4-1.5-4-4-1.5 4-1.500zM30 84l1 3 3 1-3 1-1 3-1-3-3-1 3-1z" fill={star} />
      <Circle cx={102} cy={28} r={2.5} stroke={line} strokeWidth={1.6} />
      <Circle cx={22} cy={68} r={2} fill={star} />
    </Svg>
  )
}
