import { ConfirmDialog } from '@habitra/native-ui'
import { common } from '../../utils/strings'
import { useLinking } from '../../utils/support'
import { localeStrings } from './strings'

interface LeavingAppDialogProps {
  linkTo: string
  shouldShow: boolean
  setShouldShow: (shouldShow: boolean) => void
}

/** Asks before a link takes the resident out of the app. */
export default function LeavingAppDialog({ linkTo, shouldShow, setShouldShow }: LeavingAppDialogProps) {
  const { openURL } = useLinking()
  const hide = () => setShouldShow(false)
  const leave = () => {
    hide()
    void openURL(linkTo)
  }
  return (
    <ConfirmDialog
      visible={shouldShow}
      title={localeStrings.dialog_title}
      description={localeStrings.dialog_description}
      confirmText={common.localeStrings.continue}
      cancelText={common.localeStrings.cancel}
      onConfirm={leave}
      onClose={hide}
    />
  )
}
