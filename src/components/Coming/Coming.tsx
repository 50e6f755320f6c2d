import { Button, Typography, useTheme, VStack } from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { common } from '../../utils/strings'
import { localeStrings } from './strings'

/** Stands for every screen that is still to be built, so that each route already leads somewhere. */
export function Coming() {
  const { colors, spacing } = useTheme()
  const { getState, goBack } = useNavigation()
  // Not from one tab to another.
  const hasOpened = (getState()?.index ?? 0) > 0
  return (
    <VStack
      align="center"
      justify="center"
      spacing={spacing.lg}
      style={{ flex: 1, padding: spacing.xxl, backgroundColor: colors.pageBackground }}
    >
      <Typography variation="semibold.title.four" style={{ textAlign: 'center' }}>
        {localeStrings.coming}
      </Typography>
      {hasOpened && <Button onPress={goBack}>{common.localeStrings.back}</Button>}
    </VStack>
  )
}
