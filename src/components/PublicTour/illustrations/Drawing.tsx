import { useTheme } from '@habitra/native-ui'
import type { ReactNode } from 'react'
import Svg, { Path, Rect } from 'react-native-svg'

/** The colours that follow the mode; the bright ones are the same in both. */
const light = { paper: '#FFFFFF', edge: '#E3D8CA', soft: '#F1E9DE', ink: '#2E3237' }
const dark = { paper: '#2B3139', edge: '#4A525D', soft: '#3A414A', ink: '#A9B2BD' }

export const bright = { turquoise: '#32BDCD', deep: '#1E717B', amber: '#FFC978', white: '#FFFFFF' }

/** A picture of the tour, standing on its ground. The line below says what it shows. */
export function Drawing({ children }: { children: (colors: typeof light) => ReactNode }) {
  const colors = useTheme().isDarkMode ? dark : light
  return (
    <Svg aria-hidden width={260} height={200} viewBox="0 0 260 200" fill="none">
      <Rect x={10} y={183} width={240} height={2} rx={1} fill={colors.edge} />
      {children(colors)}
    </Svg>
  )
}

export const Plant = ({ pot }: { pot: string }) => (
  <>
    <Path d="M209 166c-9-4-14-13-14-24 9 3 15 12 14 24z" fill={bright.deep} />
    <Path d="M211 166c-3-14 3-27 12-34 5 12 1 26-12 34z" fill={bright.turquoise} />
    <Path d="M194 163h34l-4 18.5a2 2 0 0 1-2 1.5h-22a2 2 0 0 1-2-1.5z" fill={pot} />
  </>
)
