import { Button, plainText, Typography, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { common } from '../../utils/strings'
import { useFailureText } from './useFailureText'

/** Stands for a part of a screen whose first read has failed, or waits for the network. */
export function InlineRetry({ error, onRetry }: { error?: unknown; onRetry: () => void }) {
  const { spacing } = useTheme()
  const { canRetry, text } = useFailureText(error)
  return (
    <View style={{ alignItems: 'center', gap: spacing.sm, paddingHorizontal: spacing.md }}>
      <Typography {...plainText} variation="semibold.title.six">
        {text}
      </Typography>
      {canRetry && (
        <Button size="small" variation="outlined" onPress={onRetry}>
          {common.localeStrings.try_again}
        </Button>
      )}
    </View>
  )
}
