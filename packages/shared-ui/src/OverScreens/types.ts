import type { PropsWithChildren, ReactNode } from 'react'

interface OverScreensProps extends PropsWithChildren {
  /** Whether there is anything to see. */
  visible: boolean
  /** Keeps screen readers to the content while it is there. */
  modal?: boolean
}

export type OverScreensComponent = (props: OverScreensProps) => ReactNode
