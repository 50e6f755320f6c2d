import { Button, plainText, Typography, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { useIsConnected } from '../../utils/connectivity'
import { common } from '../../utils/strings'
import { localeStrings } from '../OfflineBanner'

/** Stands for a part of a screen whose first read has failed, or waits for the network. */
export function InlineRetry({ onRetry }: { onRetry: () => void }) {
  const { spacing } = useTheme()
  const isConnected = useIsConnected() !== false
  const { error_occurred, try_again } = common.localeStrings
  return (
    <View style={{ alignItems: 'center', gap: spacing.sm, paddingHorizontal: spacing.md }}>
      <Typography {...plainText} variation="semibold.title.six">
        {isConnected ? error_occurred : localeStrings.not_available_offline}
      </Typography>
      {isConnected && (
        <Button size="small" variation="outlined" onPress={onRetry}>
          {try_again}
        </Button>
      )}
    </View>
  )
}
