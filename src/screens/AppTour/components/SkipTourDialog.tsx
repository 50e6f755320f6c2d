import { ConfirmDialog } from '@habitra/native-ui'
import { localeStrings } from '../strings'

interface SkipTourDialogProps {
  visible: boolean
  onClose: () => void
  onConfirm: () => void
}

export function SkipTourDialog(props: SkipTourDialogProps) {
  const { skip_tour_title, skip_tour_text, skip_for_now, cancel } = localeStrings
  return (
    <ConfirmDialog
      {...props}
      title={skip_tour_title}
      description={skip_tour_text}
      confirmText={skip_for_now}
      cancelText={cancel}
    />
  )
}
