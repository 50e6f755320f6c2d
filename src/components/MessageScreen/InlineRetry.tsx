import { Button, plainText, Typography, useTheme } from '@habitra/native-ui'
import { View } from 'react-native'
import { common } from '../../utils/strings'

/** Stands for a part of a screen whose first read has failed. */
export function InlineRetry({ onRetry }: { onRetry: () => void }) {
  const { spacing } = useTheme()
  const { error_occurred, try_again } = common.localeStrings
  return (
    <View style={{ alignItems: 'center', gap: spacing.sm, paddingHorizontal: spacing.md }}>
      <Typography {...plainText} variation="semibold.title.six">
        {error_occurred}
      </Typography>
      <Button size="small" variation="outlined" onPress={onRetry}>
        {try_again}
      </Button>
    </View>
  )
}
