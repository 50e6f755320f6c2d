/*
 * Draws a small circle whose fill and border come from a table indexed by colour name and
 * variation. The table holds theme colour names, with one entry or a light and dark pair, and
 * `colorByMode` resolves them at render. When pulsing, a second circle of the same size and border
 * grows over the dot and fades.
 */
import { useTheme, type ColorByMode } from '@habitra/tokens'
import { View, type ViewProps } from 'react-native'
import Animated, { css } from 'react-native-reanimated'

type Variation = 'solid' | 'outlined' | 'muted'
type ColorName = 'primary' | 'error' | 'grayscale' | 'info' | 'knowledge' | 'success' | 'warning'

export interface StatusDotProps extends ViewProps {
  color?: ColorName
  size?: keyof typeof diameters
  variation?: Variation
  pulse?: boolean
  /** Milliseconds. */
  pulseDuration?: number
}

const diameters = { small: 6, medium: 8, large: 12 }

/** A small dot that says how something is; a pulsing one asks for attention. */
export function StatusDot({
  color = 'primary',
  size = 'medium',
  variation = 'solid',
  pulse = false,
  pulseDuration = 1000,
  style,
  ...props
}: StatusDotProps) {
  const { colorByMode } = useTheme()
  const { fill, border } = dotColors[color][variation]
  const borderColor = colorByMode(...border)
  // A radius of 6 is half the large diameter and more than half of the others, so all three sizes
  // come out round.
  const circle = { width: diameters[size], height: diameters[size], borderWidth: 1, borderRadius: 6, borderColor }
  return (
    <View {...props} style={[circle, fill && { backgroundColor: colorByMode(...fill) }, style]}>
      {pulse && <Animated.View style={[circle, ring, { animationDuration: pulseDuration }]} />}
    </View>
  )
}

/**
 * Growth and fading share one cycle: a medium ring goes from 8 to 12 at its most visible and to 16
 * as it vanishes. It is transparent at both ends, so the jump back to the start is not seen.
 */
const ring = {
  // From inside the dot's border.
  position: 'absolute',
  top: -1,
  left: -1,
  animationName: css.keyframes({
    '0%': { opacity: 0, transform: [{ scale: 1 }] },
    '50%': { opacity: 1, transform: [{ scale: 1.5 }] },
    '100%': { opacity: 0, transform: [{ scale: 2 }] },
  }),
  animationIterationCount: 'infinite',
} as const

type DotColors = Record<Variation, { fill?: ColorByMode; border: ColorByMode }>

/**
 * The borders of `muted` and `outlined` fall back to the solid colour. `grayscale` passes
 * `undefined` for the third argument to keep that default while setting the fourth.
 */
const dot = (solid: ColorByMode, muted: ColorByMode, mutedBorder = solid, outline = solid): DotColors => ({
  solid: { fill: solid, border: solid },
  outlined: { border: outline },
  muted: { fill: muted, border: mutedBorder },
})

const info = dot(['info500', 'info300'], ['infoMutedBackground'])

const dotColors: Record<ColorName, DotColors> = {
  primary: dot(['primary'], ['primary']),
  error: dot(['error500', 'error300'], ['errorMutedBackground'], ['errorPrimary']),
  grayscale: dot(['gray600', 'gray300'], ['mutedBackgroundGrayscale'], undefined, ['gray500', 'gray400']),
  info,
  knowledge: info,
  success: dot(['success500', 'success300'], ['successMutedBackground'], ['success500', 'successPrimary']),
  warning: dot(['warning500', 'warning300'], ['warningMutedBackground']),
}
