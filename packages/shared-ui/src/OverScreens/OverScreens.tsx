import type { OverScreensComponent } from './types'

/** For what floats over the screens: behind them in the tree, it is above them by itself. */
export const OverScreens: OverScreensComponent = ({ children }) => children
