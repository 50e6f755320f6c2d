import type { PropsWithChildren } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import type { strings } from './a11yActions'

export type ActionName = keyof typeof strings.actions

export interface ListItemA11yWrapperProps extends PropsWithChildren {
  'aria-label': string
  role?: 'button'
  /** What the row offers; by default all that makes sense for it. */
  actions?: readonly ActionName[]
  /** Counted from 0; absent for a row that can only be added. */
  index?: number
  minimumIndex?: number
  maximumIndex?: number
  /** Told where the row belongs now: -1 is nowhere. */
  onIndexChange?: (index: number, action: { actionName: ActionName }) => void
  /** Of the buttons that move the row, in the browser. */
  movesStyle?: StyleProp<ViewStyle>
  style?: StyleProp<ViewStyle>
}
