import { useKitTexts } from '../kitTexts'
import { DialogAction } from './DialogContent'
import { DialogLayout, useDialogCheckbox, type DialogBaseProps } from './DialogLayout'

export interface AlertDialogBaseProps extends DialogBaseProps {
  alertText?: string
}

/** Tells the resident something. */
export function AlertDialogBase({ alertText, onClose, ...props }: AlertDialogBaseProps) {
  const { ok } = useKitTexts()
  const checkbox = useDialogCheckbox({ ...props, onClose })
  const close = () => {
    onClose()
    checkbox.report()
  }
  return (
    <DialogLayout {...props} checkbox={checkbox} isNarrow>
      <DialogAction text={alertText ?? ok} onPress={close} />
    </DialogLayout>
  )
}
