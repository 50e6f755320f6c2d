import { Button, Typography, useTheme, VStack } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { useEffect, useState, type ComponentType } from 'react'
import { localeStrings } from '../components/OfflineBanner'
import { addEventListener, useIsConnected } from '../utils/connectivity'
import { common } from '../utils/strings'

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
  const { colors, spacing } = useTheme()
  const { getState, goBack } = useNavigation()
  const isConnected = useIsConnected() !== false
  const { back, error_occurred, try_again } = common.localeStrings
  const around = getState()
  const hasOpened = around?.type === 'stack' && around.index > 0
  return (
    <VStack
      align="center"
      justify="center"
      spacing={spacing.lg}
      style={{ flex: 1, padding: spacing.xxl, backgroundColor: colors.pageBackground }}
    >
      <Typography variation="semibold.title.four" style={{ textAlign: 'center' }}>
        {isConnected ? error_occurred : localeStrings.not_available_offline}
      </Typography>
      {isConnected && <Button onPress={onRetry}>{try_again}</Button>}
      {hasOpened && (
        <Button variation="outlined" onPress={goBack}>
          {back}
        </Button>
      )}
    </VStack>
  )
}
