import type { ReactNode } from 'react'
import type { Theme } from '../createTheme'

export interface GlobalStylesProps {
  theme: Theme
  /** Of the provider around this one. */
  outer?: Theme
}

export type GlobalStylesComponent = (props: GlobalStylesProps) => ReactNode
