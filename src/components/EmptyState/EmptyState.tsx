import { Typography, useTheme, VStack } from '@habitra/native-ui'
import type { ReactNode } from 'react'

interface EmptyStateProps {
  picture: ReactNode
  title: string
  text: string
}

/** Stands in a list that has nothing to show, and says what will come there. */
export function EmptyState({ picture, title, text }: EmptyStateProps) {
  const { spacing } = useTheme()
  return (
    <VStack align="center" justify="center" spacing={spacing.md} style={{ flex: 1, padding: spacing.md }}>
      {picture}
      <Typography variation="semibold.title.three" aria-level={2} color="primary" style={{ textAlign: 'center' }}>
        {title}
      </Typography>
      <Typography variation="regular.body.medium" style={{ textAlign: 'center' }}>
        {text}
      </Typography>
    </VStack>
  )
}
