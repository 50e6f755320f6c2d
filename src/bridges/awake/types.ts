import type { ReactNode } from 'react'

/**
 * As long as it is in the tree, the screen stays on though nobody touches it. An iPhone that locks itself ends a call, and
 * does so after half a minute.
 */
export type ScreenStaysOn = () => ReactNode
