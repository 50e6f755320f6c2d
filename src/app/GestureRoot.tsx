import type { GestureRootComponent } from './types'

/** The browser needs none, and the first screen does without the code of gestures. */
export const GestureRoot: GestureRootComponent = ({ children }) => children
