import type { ReactNode } from 'react'
import type { ListItemTouchableProps } from '../ListItem'

export interface OmniSearchResult extends Pick<ListItemTouchableProps, 'to'> {
  id: number | string
  label: ReactNode
  value?: ReactNode
  /** At the end of the row. */
  detail?: ReactNode
  onPress?: () => void
}
