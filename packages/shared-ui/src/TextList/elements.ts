import {
  Children,
  isValidElement,
  type ElementType,
  type PropsWithChildren,
  type ReactElement,
  type ReactNode,
} from 'react'
import { Platform, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'

export interface ListProps extends PropsWithChildren {
  style?: StyleProp<ViewStyle>
  testID?: string
}

export interface ListItemProps extends ListProps {
  /** Of the number or dot. */
  bulletStyle?: StyleProp<TextStyle>
  /** Of each text, which loses its own style. */
  textStyle?: StyleProp<TextStyle>
}

/** Phones have no use for the roles. */
export const listRole = Platform.OS === 'web' ? 'list' : undefined
export const listItemRole = Platform.OS === 'web' ? 'listitem' : undefined

/** Bare texts are left out, and an empty place takes no number. */
export const elementsOf = (children: ReactNode) =>
  Children.toArray(children).filter((child): child is ReactElement<Record<string, unknown>> => isValidElement(child))

export function warnOfOthers(elements: readonly ReactElement[], Item: ElementType, text: string) {
  for (const { type } of elements) if (type !== Item) console.warn(text)
}
