import type { ThemeColors } from './colors'
import { mapValues } from './mapValues'
import { pickByMode, type ThemeMode } from './mode'

/** Offset, opacity and radius for iOS and the browser, elevation for Android: each platform takes its own. */
export interface ThemeShadow {
  shadowColor: string
  shadowOffset: { width: number; height: number }
  shadowOpacity: number
  shadowRadius: number
  elevation: number
}

const shadow = (
  shadowColor: string,
  height: number,
  shadowOpacity: number,
  shadowRadius: number,
  elevation: number,
): ThemeShadow => ({ shadowColor, shadowOffset: { width: 0, height }, shadowOpacity, shadowRadius, elevation })

/** How far a surface floats: offset, blur radius, elevation. */
const levels = {
  xxs: [1, 3, 1],
  xs: [2, 6, 2],
  sm: [4, 8, 3],
  md: [6, 10, 4],
  lg: [8, 12, 5],
  xl: [10, 14, 6],
  xxl: [12, 16, 7],
  xxxl: [14, 18, 8],
} as const

type ShadowLevel = keyof typeof levels
type ShadowGlobals = Record<ShadowLevel, ThemeShadow>

export const shadowGlobals = Object.keys(levels) as ShadowLevel[]

export const createShadowGlobals = (colors: ThemeColors, _mode: ThemeMode): ShadowGlobals =>
  mapValues<ShadowLevel, (typeof levels)[ShadowLevel], ThemeShadow>(levels, ([height, radius, elevation]) =>
    shadow(colors.black, height, 0.15, radius, elevation),
  )

export function createShadowAliases(globals: ShadowGlobals, colors: ThemeColors, mode: ThemeMode) {
  const { black, gray200, gray800, gray950 } = colors
  const soft = pickByMode([gray800, black], mode)
  return {
    shadowFixedBottom: shadow(black, -1, 0.12, 6, 3),
    shadowFixedTop: shadow(black, 1, 0.12, 6, 3),
    light: shadow(soft, 4, pickByMode([0.08, 0.2], mode), 4, 2),
    regular: shadow(soft, 4, pickByMode([0.2, 0.3], mode), 8, 6),
    tile: shadow(pickByMode([gray200, gray950], mode), 4, 1, 0, 6),
    box: shadow(soft, 4, pickByMode([0.2, 0.3], mode), 8, 6),
    filterButton: shadow(black, 1, 0.18, 2, 2),
    banner: globals.md,
    bottomSheet: globals.xxs,
    button: globals.sm,
    buttonHover: globals.md,
    card: globals.xs,
    dialog: globals.lg,
    drawer: globals.lg,
    omnisearch: globals.lg,
    toast: globals.md,
    tooltip: globals.md,
  }
}

type ShadowAliases = ReturnType<typeof createShadowAliases>
export type ThemeShadows = ShadowGlobals & ShadowAliases

export const shadowAliases: (keyof ShadowAliases)[] = [
  'shadowFixedBottom',
  'shadowFixedTop',
  'light',
  'regular',
  'tile',
  'box',
  'filterButton',
  'banner',
  'bottomSheet',
  'button',
  'buttonHover',
  'card',
  'dialog',
  'drawer',
  'omnisearch',
  'toast',
  'tooltip',
]

export function createShadows(colors: ThemeColors, mode: ThemeMode): ThemeShadows {
  const globals = createShadowGlobals(colors, mode)
  return { ...globals, ...createShadowAliases(globals, colors, mode) }
}
