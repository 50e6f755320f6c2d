import type { GestureRootComponent } from './types'

/** The browser needs no such root, which keeps the gesture code out of the first script. */
export const GestureRoot: GestureRootComponent = ({ children }) => children
