import { Button } from '@habitra/native-ui'
import { common } from '../../utils/strings'
import { MessageScreen } from './MessageScreen'

/** Stands for a screen whose first read has failed. */
export function RetryScreen({ onRetry }: { onRetry: () => void }) {
  const { error_occurred, try_again } = common.localeStrings
  return (
    <MessageScreen text={error_occurred}>
      <Button onPress={onRetry}>{try_again}</Button>
    </MessageScreen>
  )
}
