import type { GlobalStylesComponent } from './types'

export const GlobalStyles: GlobalStylesComponent = () => null
