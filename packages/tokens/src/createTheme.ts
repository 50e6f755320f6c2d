import {
  createColorAliases,
  createColorComponentAliases,
  createDerivedColors,
  type ColorAliases,
  type Palette,
  type ThemeColors,
} from './colors'
import { createFonts, type ThemeFonts } from './fonts'
import { mapValues } from './mapValues'
import type { ThemeMode } from './mode'
import { createRounding, createRoundingAliases, type roundingGlobals, type ThemeRounding } from './rounding'
import { createShadows, type ThemeShadows } from './shadows'
import { createSpacing, createSpacingAliases, type spacingGlobals, type ThemeSpacing } from './spacing'
import { createText, type ThemeText } from './text'

export interface ThemeConfig {
  /** Buttons, button groups and banner actions transform their labels. */
  capitalizeButtonLabel: boolean
  addDrawerDividers: boolean
}

export interface Theme {
  name: string
  colors: ThemeColors
  fonts: ThemeFonts
  shadows: ThemeShadows
  rounding: ThemeRounding
  spacing: ThemeSpacing
  text: ThemeText
  config: ThemeConfig
}

/** Builds a new theme at every call, for a mode and an operating system ("ios", "android", "web"). */
export type ThemeFactory = (mode: ThemeMode, platform: string) => Theme

/** What a theme does differently. Names that no default theme has are added to it. */
export interface ThemeOptions {
  name: string
  config?: Partial<ThemeConfig>
  extend?: ThemeFactory
  customDerivedColors?: (mode: ThemeMode) => Partial<Palette>
  customColorAliases?: (palette: Palette, mode: ThemeMode) => Partial<ThemeColors>
  customColorComponentAliases?: (palette: Palette, aliases: ColorAliases, mode: ThemeMode) => Partial<ThemeColors>
  customShadows?: (colors: ThemeColors, mode: ThemeMode) => Partial<ThemeShadows>
  customRoundingGlobals?: () => Partial<typeof roundingGlobals>
  customRoundingAliases?: (rounding: ThemeRounding) => Partial<ThemeRounding>
  customSpacingGlobals?: () => Partial<typeof spacingGlobals>
  customSpacingAliases?: (spacing: ThemeSpacing) => Partial<ThemeSpacing>
}

export const createTheme =
  (options: ThemeOptions): ThemeFactory =>
  (mode, platform) => {
    const base = options.extend?.(mode, platform)
    const colors = createColors(options, base, mode)
    return {
      name: options.name,
      colors,
      fonts: { ...createFonts(platform), ...base?.fonts },
      shadows: { ...createShadows(colors, mode), ...base?.shadows, ...options.customShadows?.(colors, mode) },
      rounding: createThemeRounding(options, base),
      spacing: createThemeSpacing(options, base),
      text: { ...createText(platform), ...base?.text },
      config: { capitalizeButtonLabel: true, addDrawerDividers: true, ...options.config },
    }
  }

/**
 * Colours come in layers: palette, aliases, component colours. Whatever a definition changes in one layer is carried
 * into those above it, there also over what the base theme had chosen.
 */
function createColors(options: ThemeOptions, base: Theme | undefined, mode: ThemeMode): ThemeColors {
  const fromBase = <Name extends keyof ThemeColors>(layer: Record<Name, string>) =>
    mapValues(layer, (color, name) => base?.colors[name] ?? color)

  // Changed in place from here on: to spread hundreds of names into new records takes a browser milliseconds.
  const palette = fromBase(createDerivedColors(mode))
  let aliases = fromBase(createColorAliases(palette, mode))
  let components = fromBase(createColorComponentAliases(palette, aliases, mode))

  if (options.customDerivedColors) {
    Object.assign(palette, options.customDerivedColors(mode))
    aliases = createColorAliases(palette, mode)
    components = createColorComponentAliases(palette, aliases, mode)
  }
  if (options.customColorAliases) {
    Object.assign(aliases, options.customColorAliases(palette, mode))
    components = createColorComponentAliases(palette, aliases, mode)
  }
  const custom = options.customColorComponentAliases?.(palette, aliases, mode)
  return Object.assign(palette, aliases, components, custom)
}

function createThemeRounding(options: ThemeOptions, base: Theme | undefined): ThemeRounding {
  let rounding = { ...createRounding(), ...base?.rounding }
  if (options.customRoundingGlobals) {
    rounding = { ...rounding, ...options.customRoundingGlobals() }
    rounding = { ...rounding, ...createRoundingAliases(rounding) }
  }
  return { ...rounding, ...options.customRoundingAliases?.(rounding) }
}

function createThemeSpacing(options: ThemeOptions, base: Theme | undefined): ThemeSpacing {
  let spacing = { ...createSpacing(), ...base?.spacing }
  if (options.customSpacingGlobals) {
    spacing = { ...spacing, ...options.customSpacingGlobals() }
    spacing = { ...spacing, ...createSpacingAliases(spacing) }
  }
  return { ...spacing, ...options.customSpacingAliases?.(spacing) }
}
