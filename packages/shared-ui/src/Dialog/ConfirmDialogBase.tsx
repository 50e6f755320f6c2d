import { useOneAtATime } from '@habitra/hooks'
import { DialogChoice, type DialogChoiceProps } from './DialogChoice'
import { DialogLayout, useDialogCheckbox, type DialogBaseProps } from './DialogLayout'

export interface ConfirmDialogBaseProps
  extends DialogBaseProps, Pick<DialogChoiceProps, 'confirmType' | 'confirmText' | 'cancelText'> {
  /** May return the promise of its request: until that has ended, a further press does nothing. */
  onConfirm: () => unknown
  /** Disables both buttons. */
  confirmButtonDisabled?: boolean
  confirmButtonLoading?: boolean
}

/** Asks before something happens. Confirming doesn't hide the dialog. */
export function ConfirmDialogBase({
  confirmType,
  confirmText,
  cancelText,
  onConfirm,
  confirmButtonDisabled = false,
  confirmButtonLoading = false,
  ...props
}: ConfirmDialogBaseProps) {
  const checkbox = useDialogCheckbox(props)
  const confirm = useOneAtATime(props.visible, () => {
    const request = onConfirm()
    checkbox.report()
    return request
  })
  return (
    <DialogLayout {...props} checkbox={checkbox} closeOnOutsidePress={!confirmButtonDisabled}>
      <DialogChoice
        confirmType={confirmType}
        confirmText={confirmText}
        cancelText={cancelText}
        disabled={confirmButtonDisabled}
        isLoading={confirmButtonLoading}
        onConfirm={confirm}
        onCancel={checkbox.dismiss}
      />
    </DialogLayout>
  )
}
