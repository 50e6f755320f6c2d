import type { ReactNode } from 'react'
import { Typography, type TypographyProps } from '../Typography'

interface LayoutTextProps extends Omit<TypographyProps, 'children'> {
  /** A view is drawn as it is. */
  children: ReactNode
}

/** A title or subtitle. An empty one draws nothing. */
export function LayoutText({ children, ...props }: LayoutTextProps) {
  return typeof children === 'string' && children ? <Typography {...props}>{children}</Typography> : children || null
}
