import { Button, Typography, useTheme, VStack } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import type { PropsWithChildren } from 'react'
import { useCloseScreen } from '../../hooks/useCloseScreen'
import { common } from '../../utils/strings'

interface MessageScreenProps extends PropsWithChildren {
  text: string
  /** Of a screen that may be the first of its stack, though the stack itself was opened from elsewhere. */
  hasOpened?: boolean
}

/** A screen with one message, what may help as children, and a button back to where it was opened. */
export function MessageScreen({ text, children, hasOpened = false }: MessageScreenProps) {
  const { colors, spacing } = useTheme()
  const { getState } = useNavigation()
  const close = useCloseScreen()
  const around = getState()
  const canGoBack = hasOpened || (around?.type === 'stack' && around.index > 0)
  return (
    <VStack
      align="center"
      justify="center"
      spacing={spacing.lg}
      style={{ flex: 1, padding: spacing.xxl, backgroundColor: colors.pageBackground }}
    >
      <Typography variation="semibold.title.four" aria-level={2} style={{ textAlign: 'center' }}>
        {text}
      </Typography>
      {children}
      {canGoBack && (
        <Button variation="outlined" onPress={close}>
          {common.localeStrings.back}
        </Button>
      )}
    </VStack>
  )
}
