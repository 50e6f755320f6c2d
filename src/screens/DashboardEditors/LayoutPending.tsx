import { Skeleton, useTheme, VStack } from '@habitra/native-ui'
import { RetryScreen } from '../../components/MessageScreen'
import { useUserPreferences } from '../../hooks/userPreferences'

interface Read {
  isLoadingError: boolean
  refetch: () => Promise<unknown>
}

/** Stands for an editor until there is something to edit. */
export function LayoutPending({ scenes }: { scenes?: Read }) {
  const { colors, spacing } = useTheme()
  const failed = [useUserPreferences(), scenes].filter((read) => read?.isLoadingError)
  if (failed.length > 0) return <RetryScreen onRetry={() => failed.forEach((read) => void read?.refetch())} />
  return (
    <VStack spacing={spacing.xxs} style={{ flex: 1, padding: spacing.md, backgroundColor: colors.pageBackground }}>
      <Skeleton height={56} />
      <Skeleton height={56} />
      <Skeleton height={56} />
    </VStack>
  )
}
