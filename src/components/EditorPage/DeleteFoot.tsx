import { useModalState } from '@habitra/hooks'
import { ConfirmDialog } from '@habitra/native-ui'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { common } from '../../utils/strings'
import { useOfflineBannerContext } from '../OfflineBanner'
import { ScreenFoot } from '../ScreenFoot'
import { TriggerDeleteButton } from './TriggerDeleteButton'

interface DeleteFootProps {
  title: string
  question: string
  warning: string
  /** While a request runs. */
  disabled: boolean
  /** Before the resident is asked. */
  onPress?: () => void
  onConfirm: () => unknown
}

/** At the foot of an editor's page: removes what it edits once the resident is sure. */
export function DeleteFoot({ title, question, warning, disabled, onPress, onConfirm }: DeleteFootProps) {
  const { bottom } = useSafeAreaInsets()
  const { unavailableOffline } = useOfflineBannerContext()
  const dialog = useModalState()
  const { confirm, cancel } = common.localeStrings
  const ask = () => {
    onPress?.()
    dialog.onOpen()
  }
  const remove = async () => {
    await onConfirm()
    // What went wrong stands below the dialog.
    dialog.onClose()
  }
  return (
    <ScreenFoot style={{ padding: 0, paddingBottom: bottom }}>
      <TriggerDeleteButton title={title} disabled={disabled} onPress={() => unavailableOffline(ask)} />
      <ConfirmDialog
        visible={dialog.visible}
        title={question}
        description={warning}
        confirmText={confirm}
        cancelText={cancel}
        confirmButtonLoading={disabled}
        onConfirm={remove}
        onClose={dialog.onClose}
      />
    </ScreenFoot>
  )
}
