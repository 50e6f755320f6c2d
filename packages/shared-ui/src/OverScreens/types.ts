import type { PropsWithChildren, ReactNode } from 'react'

interface OverScreensProps extends PropsWithChildren {
  /** Whether there is anything to see. */
  visible: boolean
}

export type OverScreensComponent = (props: OverScreensProps) => ReactNode
