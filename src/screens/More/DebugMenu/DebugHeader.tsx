/*
 * Titles a section of the debug menu as a level-two heading, set closer to its own rows than to
 * the section above.
 */
import { Typography, useTheme } from '@habitra/native-ui'
import type { PropsWithChildren } from 'react'

export function DebugHeader({ children }: PropsWithChildren) {
  const { spacing } = useTheme()
  return (
    <Typography
      role="heading"
      aria-level={2}
      variation="regular.body.medium"
      weight="semibold"
      style={{ marginTop: spacing.lg, marginBottom: spacing.xs, marginHorizontal: spacing.md }}
    >
      {children}
    </Typography>
  )
}
