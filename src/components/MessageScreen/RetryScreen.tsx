import { Button } from '@habitra/native-ui'
import type { PropsWithChildren } from 'react'
import { useIsConnected } from '../../utils/connectivity'
import { common } from '../../utils/strings'
import { localeStrings } from '../OfflineBanner'
import { MessageScreen } from './MessageScreen'

/** Stands for a screen whose first read has failed, or waits for the network. */
export function RetryScreen({ onRetry, children }: PropsWithChildren<{ onRetry: () => void }>) {
  const isConnected = useIsConnected() !== false
  const { error_occurred, try_again } = common.localeStrings
  return (
    <MessageScreen text={isConnected ? error_occurred : localeStrings.not_available_offline}>
      {children}
      {isConnected && <Button onPress={onRetry}>{try_again}</Button>}
    </MessageScreen>
  )
}
