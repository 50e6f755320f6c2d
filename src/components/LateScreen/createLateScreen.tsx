import { Button } from '@habitra/native-ui'
import { useEffect, useState, type ComponentType } from 'react'
import { MessageScreen } from '../MessageScreen'
import { localeStrings } from '../OfflineBanner'
import { addEventListener, useIsConnected } from '../../utils/connectivity'
import { common } from '../../utils/strings'

/** Stands in for a screen whose code a browser could not load, and shows it as soon as that succeeds. */
export function createLateScreen(load: () => Promise<ComponentType>) {
  return function LateScreen(props: object) {
    const [Screen, setScreen] = useState<ComponentType>()
    const tryAgain = () => {
      load().then(
        (loaded) => setScreen(() => loaded),
        () => undefined, // The resident sees that it is still missing.
      )
    }
    useEffect(() => {
      tryAgain()
      return addEventListener((isConnected) => {
        if (isConnected) tryAgain()
      })
    }, [])
    return Screen ? <Screen {...props} /> : <Missing onRetry={tryAgain} />
  }
}

function Missing({ onRetry }: { onRetry: () => void }) {
  const isConnected = useIsConnected() !== false
  const { error_occurred, try_again } = common.localeStrings
  return (
    <MessageScreen text={isConnected ? error_occurred : localeStrings.not_available_offline}>
      {isConnected && <Button onPress={onRetry}>{try_again}</Button>}
    </MessageScreen>
  )
}
