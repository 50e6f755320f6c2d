import { Button } from '@habitra/native-ui'
import type { PropsWithChildren } from 'react'
import { common } from '../../utils/strings'
import { MessageScreen } from './MessageScreen'
import { useFailureText } from './useFailureText'

interface RetryScreenProps extends PropsWithChildren {
  error?: unknown
  onRetry: () => void
}

/** Stands for a screen whose first read has failed, or waits for the network. */
export function RetryScreen({ error, onRetry, children }: RetryScreenProps) {
  const { canRetry, text } = useFailureText(error)
  return (
    <MessageScreen text={text}>
      {children}
      {canRetry && <Button onPress={onRetry}>{common.localeStrings.try_again}</Button>}
    </MessageScreen>
  )
}
