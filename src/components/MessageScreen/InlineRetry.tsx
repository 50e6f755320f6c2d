import { Button, plainText, Typography, useTheme } from '@habitra/native-ui'
import { UnreadableError } from '@habitra/utils'
import { View } from 'react-native'
import { useIsConnected } from '../../utils/connectivity'
import { common } from '../../utils/strings'
import { localeStrings } from '../OfflineBanner'

/** Stands for a part of a screen whose first read has failed, or waits for the network. */
export function InlineRetry({ error, onRetry }: { error?: unknown; onRetry: () => void }) {
  const { spacing } = useTheme()
  const isConnected = useIsConnected() !== false
  const { error_occurred, unreadable, try_again } = common.localeStrings
  const problem = error instanceof UnreadableError ? unreadable : error_occurred
  return (
    <View style={{ alignItems: 'center', gap: spacing.sm, paddingHorizontal: spacing.md }}>
      <Typography {...plainText} variation="semibold.title.six">
        {isConnected ? problem : localeStrings.not_available_offline}
      </Typography>
      {isConnected && (
        <Button size="small" variation="outlined" onPress={onRetry}>
          {try_again}
        </Button>
      )}
    </View>
  )
}
