import { ConfirmDialog } from '@habitra/native-ui'
import { common } from '../../utils/strings'
import { useLeaving, type LeavingOptions } from './useLeaving'

interface PreventBackDialogProps extends LeavingOptions {
  title?: string
  message?: string
  cancelText?: string
  confirmText?: string
  onConfirm?: () => void
}

/**
 * Stands in a screen and asks before the resident leaves that screen with unsaved changes. Beneath other screens it asks when
 * one of them leads to a place for which the guarded screen would close, unless that is a step of the same editor.
 */
export function PreventBackDialog({
  title = common.localeStrings.prevent_back_title,
  message = common.localeStrings.unsaved_changes_text,
  cancelText = common.localeStrings.no,
  confirmText = common.localeStrings.yes,
  onConfirm,
  ...options
}: PreventBackDialogProps) {
  const { isAsking, confirm, stay } = useLeaving(options)
  return (
    <ConfirmDialog
      visible={isAsking}
      title={title}
      description={message}
      confirmText={confirmText}
      cancelText={cancelText}
      onConfirm={() => {
        onConfirm?.()
        confirm()
      }}
      onClose={stay}
    />
  )
}
