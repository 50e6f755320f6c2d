import { useModalState } from '@habitra/hooks'
import {
  Button,
  Checkbox,
  Dialog,
  DialogDescription,
  DialogTitle,
  ScrollingDialogContent,
  useTheme,
} from '@habitra/native-ui'
import { useNavigation } from '@react-navigation/native'
import { useEffect, useEffectEvent, useState } from 'react'
import type { MoreRoutes, StackNavigation } from '../../components/navigation'
import { setHideTfaDialog, showTfaDialog } from '../../utils/socket'
import { localeStrings } from './dialogStrings'

/** Invites a resident to turn two-factor authentication on, unless they have had enough of it. */
export function EnableTfaDialog() {
  const { spacing } = useTheme()
  const { navigate } = useNavigation<StackNavigation<MoreRoutes>>()
  const { visible, onOpen, onClose } = useModalState()
  const [isTicked, setTicked] = useState(false)
  const texts = localeStrings

  const open = useEffectEvent(onOpen)
  useEffect(() => {
    void showTfaDialog().then((isWanted) => isWanted && open())
  }, [])

  const answer = () => {
    onClose()
    if (isTicked) void setHideTfaDialog()
  }
  const enable = () => {
    answer()
    navigate('TfaNavigator')
  }
  return (
    <Dialog visible={visible} onClose={onClose} titleID="enable-tfa-title" descriptionID="enable-tfa-description">
      <ScrollingDialogContent
        style={{ width: 328, maxWidth: '100%' }}
        contentContainerStyle={{ alignItems: 'center', padding: spacing.lg }}
      >
        <DialogTitle id="enable-tfa-title" variation="regular.body.large" style={{ textAlign: 'center' }}>
          {texts.enable_tfa_title}
        </DialogTitle>
        <DialogDescription id="enable-tfa-description">{texts.enable_tfa_description}</DialogDescription>
        <Button onPress={enable} style={{ width: '100%' }}>
          {texts.enable}
        </Button>
        <Button variation="plain" onPress={answer} style={{ width: '100%' }}>
          {texts.not_now}
        </Button>
        <Checkbox
          name="dialogCheckbox"
          label={texts.dont_show_again}
          checked={isTicked}
          onChangeChecked={(checked) => setTicked(checked === true)}
        />
      </ScrollingDialogContent>
    </Dialog>
  )
}
