import type { ColorAliases } from './aliases'
import type { ColorComponentAliases } from './componentAliases'
import type { Palette } from './palette'

/** Every colour that a view can ask for. */
export type ThemeColors = Palette & ColorAliases & ColorComponentAliases
export type ThemeColor = keyof ThemeColors
