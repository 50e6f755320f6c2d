import type { OverScreensComponent } from './types'

/** For what floats over the screens: it comes after them in the tree, which is enough to be drawn above them. */
export const OverScreens: OverScreensComponent = ({ children }) => children
