import { dotNotationToStyles, useTheme, type TextVariation } from '@habitra/tokens'
import { Platform } from 'react-native'
import { backwardsCompatibleTypeMap, type TextTypeName } from './typeNames'

export interface TextStyleName {
  /** `regular.body.medium` when absent. */
  variation?: TextVariation
  /** An older name; wins over `variation`. */
  type?: TextTypeName
}

export function useTextProps({ type, variation = 'regular.body.medium' }: TextStyleName) {
  const { text } = useTheme()
  const name = type ? backwardsCompatibleTypeMap[type] : variation
  return { textStyles: dotNotationToStyles(name, text), ...getAccessibilityPropsByVariation(name) }
}

const levels = ['one', 'two', 'three', 'four', 'five', 'six']

/** Titles are headings in the browser. Phones know no levels and would read out every title as one. */
export function getAccessibilityPropsByVariation(variation: TextVariation) {
  const [, group, size = ''] = variation.split('.')
  if (group !== 'title' || Platform.OS !== 'web') return {}
  return { role: 'heading', 'aria-level': levels.indexOf(size) + 1 } as const
}
