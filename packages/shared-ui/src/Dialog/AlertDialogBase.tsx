import { DialogAction } from './DialogContent'
import { DialogLayout, useDialogCheckbox, type DialogBaseProps } from './DialogLayout'

export interface AlertDialogBaseProps extends DialogBaseProps {
  alertText?: string
}

/** Tells the resident something. */
export function AlertDialogBase({ alertText = 'Ok', onClose, ...props }: AlertDialogBaseProps) {
  const checkbox = useDialogCheckbox({ ...props, onClose })
  const close = () => {
    onClose()
    checkbox.report()
  }
  return (
    <DialogLayout {...props} checkbox={checkbox} isNarrow>
      <DialogAction text={alertText} onPress={close} />
    </DialogLayout>
  )
}
