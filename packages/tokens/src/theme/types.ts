import type { ReactNode } from 'react'
import type { Theme } from '../createTheme'

export type GlobalStylesComponent = (props: { theme: Theme }) => ReactNode
