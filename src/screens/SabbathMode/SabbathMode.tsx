import { Close, StarOfDavid } from '@habitra/icons'
import { Button, Typography, useTheme, VStack } from '@habitra/native-ui'
import { useNavigation, usePreventRemove } from '@react-navigation/native'
import { ScrollView } from 'react-native'
import { useHeaderLeftButton } from '../../components/HeaderOptions'
import { useSafeContent } from '../../components/SafeSpace'
import { returnTo } from '../../utils/returnTo'
import { logEvent } from '../../utils/analytics'
import { useErrorBanner } from '../../utils/banners'
import { useSabbathMode, useSetSabbathMode } from '../../utils/storage'
import { sabbathModeChanged } from './events'
import { texts } from './strings'

/** Stands before the tabs while Sabbath mode is on: its button is the only way back to them. */
export default function SabbathMode() {
  const { colors, spacing } = useTheme()
  const { dispatch } = useNavigation()
  const { data: isOn } = useSabbathMode()
  const { mutateAsync: setSabbathMode, isPending } = useSetSabbathMode()
  const { showError, withdrawError } = useErrorBanner('sabbath-mode')

  const close = () => dispatch(returnTo('TabNavigator'))
  useHeaderLeftButton(isOn ? null : { icon: Close, 'aria-label': texts.goBack, onPress: close })
  usePreventRemove(isOn === true, () => undefined)

  const turn = async (on: boolean) => {
    withdrawError()
    try {
      await setSabbathMode(on)
      logEvent(sabbathModeChanged(on))
    } catch {
      showError()
    }
  }
  return (
    <ScrollView
      style={{ backgroundColor: colors.pageBackground }}
      contentContainerStyle={useSafeContent({ padding: spacing.md })}
    >
      {isOn !== undefined && (
        <VStack spacing={spacing.xxl}>
          <VStack spacing={spacing.xs}>
            <Typography variation="semibold.title.one" aria-level={2}>
              {texts.heading}
            </Typography>
            <Typography>{isOn ? texts.whileOn : texts.whileOff}</Typography>
          </VStack>
          <VStack align="center">
            <StarOfDavid size={128} color={isOn ? colors.primary : colors.iconTier4} />
          </VStack>
          <Button disabled={isPending} onPress={() => turn(!isOn)}>
            {isOn ? texts.turnOff : texts.turnOn}
          </Button>
        </VStack>
      )}
    </ScrollView>
  )
}
