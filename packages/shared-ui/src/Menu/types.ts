import type { ReactNode } from 'react'
import type { MenuItemContentProps } from './MenuItemContent'

export interface MenuOption extends MenuItemContentProps {
  /** A route of the app. */
  to?: string
  /** An address, for the browser only. It opens in a tab of its own. */
  href?: string
  /** Runs once the menu has gone. */
  onPress?: () => void
  /** Shown in place of the options, in a menu that stays open. */
  render?: ReactNode
  /** Above what `render` shows. */
  title?: string
  accessibilityHint?: string
}

export interface MenuOptionSection {
  title: string
  data: readonly MenuOption[]
}
