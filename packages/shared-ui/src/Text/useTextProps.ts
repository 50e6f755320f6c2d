import { dotNotationToStyles, useTheme, type TextVariation } from '@habitra/tokens'
import { Platform } from 'react-native'
import { backwardsCompatibleTypeMap, type TextTypeName } from './typeNames'

export interface TextStyleName {
  /** `regular.body.medium` when absent. A title is a heading in the browser: what heads nothing takes `{...plainText}`. */
  variation?: TextVariation
  /** An older name; wins over `variation`. */
  type?: TextTypeName
}

export function useTextProps({
  type,
  variation = 'regular.body.medium',
  numberOfLines,
}: TextStyleName & { numberOfLines?: number }) {
  const { text } = useTheme()
  const name = type ? backwardsCompatibleTypeMap[type] : variation
  return {
    textStyles: dotNotationToStyles(name, text),
    lineStyles: numberOfLines === 1 ? wholeLetters : numberOfLines ? wholeDots : undefined,
    ...getAccessibilityPropsByVariation(name),
  }
}

/** The browser cuts a single line at its box, and with it the hook of a "J" at its start. */
const wholeLetters: object = Platform.select({
  web: { minWidth: 0, overflow: 'clip', overflowClipMargin: 4 },
  default: {},
})

/** Behind a centred line the browser's dots stand partly outside of the box. */
const wholeDots: object = Platform.select({ web: { overflowX: 'visible', overflowY: 'clip' }, default: {} })

const levels = ['one', 'two', 'three', 'four', 'five', 'six']

/** Titles are headings in the browser. Phones know no levels and would read out every title as one. */
export function getAccessibilityPropsByVariation(variation: TextVariation) {
  const [, group, size = ''] = variation.split('.')
  if (group !== 'title' || Platform.OS !== 'web') return {}
  return { role: 'heading', 'aria-level': levels.indexOf(size) + 1 } as const
}
