import { useTheme } from '@habitra/tokens'
import { rememberPlace, UnreadableError } from '@habitra/utils'
import { useEffect, useRef } from 'react'
import type { StyleProp, ViewStyle } from 'react-native'
import { Button } from '../Button'
import { useOwnTexts } from '../kitTexts'
import { VStack } from '../Stack'
import { Typography } from '../Typography'

interface ListFailureProps {
  text?: string
  error?: unknown
  onRetry?: () => void
  style?: StyleProp<ViewStyle>
}

/** In place of records that could not be read. */
export function ListFailure({ text, error, onRetry, style }: ListFailureProps) {
  const { spacing } = useTheme()
  const { failed, unreadable, tryAgain } = useOwnTexts(english, spanish)
  const keepPlace = useKeptPlace()
  const retry = () => {
    keepPlace()
    onRetry?.()
  }
  return (
    <VStack
      align="center"
      spacing={spacing.md}
      style={[{ paddingVertical: spacing.xxl, paddingHorizontal: spacing.md }, style]}
    >
      <Typography role="alert" style={{ textAlign: 'center' }}>
        {text ?? (error instanceof UnreadableError ? unreadable : failed)}
      </Typography>
      {onRetry && (
        <Button variation="outlined" onPress={retry}>
          {tryAgain}
        </Button>
      )}
    </VStack>
  )
}

/** The press takes the button away. The keyboard goes on from before it, to the records that come in its place. */
function useKeptPlace() {
  const giveBack = useRef<() => void>(undefined)
  useEffect(() => () => giveBack.current?.(), [])
  return () => {
    giveBack.current = rememberPlace()
  }
}

const english = { failed: 'An error occurred', unreadable: "This can't be shown right now", tryAgain: 'Try again' }
const spanish = {
  failed: 'Ocurrió un error',
  unreadable: 'Esto no se puede mostrar en este momento',
  tryAgain: 'Intentar otra vez',
}
