import { createFonts, type FontFace } from './fonts'
import { mapValues } from './mapValues'

export interface ThemeTextStyle extends FontFace {
  fontSize: number
  lineHeight: number
  textTransform?: 'uppercase'
}

type Sizes<Name extends string> = Record<Name, readonly [fontSize: number, lineHeight: number]>

const title: Sizes<'one' | 'two' | 'three' | 'four' | 'five' | 'six'> = {
  one: [32, 36],
  two: [24, 32],
  three: [20, 28],
  four: [18, 24],
  five: [16, 20],
  six: [14, 20],
}
const body: Sizes<'small' | 'medium' | 'large'> = { small: [12, 20], medium: [16, 24], large: [20, 28] }
const caption: Sizes<'small' | 'medium' | 'large'> = { small: [10, 16], medium: [12, 20], large: [14, 20] }
const caps: Sizes<'small' | 'medium' | 'large'> = { small: [10, 16], medium: [12, 16], large: [14, 20] }

const inFace = <Name extends string>(sizes: Sizes<Name>, face: FontFace) =>
  mapValues(sizes, ([fontSize, lineHeight]): ThemeTextStyle => ({ fontSize, lineHeight, ...face }))

export function createTextGlobals(platform: string) {
  const { regular, semibold, bold } = createFonts(platform)
  return {
    regular: { body: inFace(body, regular), caption: inFace(caption, regular), caps: inFace(caps, regular) },
    semibold: {
      title: inFace(title, semibold),
      body: inFace(body, semibold),
      caption: inFace(caption, semibold),
      caps: inFace(caps, semibold),
    },
    bold: { title: inFace(title, bold) },
  }
}

type TextGlobals = ReturnType<typeof createTextGlobals>

export function createTextAliases(_platform: string, { semibold }: TextGlobals) {
  const label: ThemeTextStyle = semibold.body.medium
  const caps: ThemeTextStyle = { ...label, textTransform: 'uppercase' }
  return { button: { caps, sentence: { ...label } } }
}

export type ThemeText = TextGlobals & ReturnType<typeof createTextAliases>

export function createText(platform: string): ThemeText {
  const globals = createTextGlobals(platform)
  return { ...globals, ...createTextAliases(platform, globals) }
}

type DotNotation<Scale> = {
  [Name in keyof Scale & string]: Scale[Name] extends ThemeTextStyle ? Name : `${Name}.${DotNotation<Scale[Name]>}`
}[keyof Scale & string]

/** The name of a text style, such as `semibold.title.two` or `button.caps`. */
export type TextVariation = DotNotation<ThemeText>

type Lookup<Value> = Partial<Record<string, Value>>

/** Nothing for a name outside the scale, which can only come from untyped data. */
export function dotNotationToStyles(variation: TextVariation, text: ThemeText): ThemeTextStyle | undefined {
  const [group = '', name = '', size = ''] = variation.split('.')
  const { button, ...weights } = text
  const buttons: Lookup<ThemeTextStyle> = button
  const groups: Lookup<Lookup<Lookup<ThemeTextStyle>>> = weights
  if (group === 'button') return buttons[name]
  return groups[group]?.[name]?.[size]
}

/** The dotted names of all groups of plain values in a nested map, in its order. */
export function convertToDotNotation(map: object, prefix = '', list: string[] = []): string[] {
  for (const [name, value] of Object.entries(map)) {
    if (typeof value === 'object' && value !== null) {
      convertToDotNotation(value, prefix ? `${prefix}.${name}` : name, list)
    } else if (value !== undefined && value !== null) {
      list.push(prefix || name)
    }
  }
  return [...new Set(list)]
}
