import { Button, useTheme } from '@habitra/native-ui'
import type { ComponentProps } from 'react'
import { common } from '../../utils/strings'

/** The pill that closes a layer over the screens. */
export function CloseButton({ style, ...props }: Pick<ComponentProps<typeof Button>, 'size' | 'onPress' | 'style'>) {
  const { colors, spacing } = useTheme()
  const pill = { alignSelf: 'center', borderWidth: 1, borderColor: colors.primary, borderRadius: spacing.xxl } as const
  return (
    <Button {...props} variation="outlined" style={[pill, style]} textStyle={{ color: colors.primary }}>
      {common.localeStrings.close}
    </Button>
  )
}
