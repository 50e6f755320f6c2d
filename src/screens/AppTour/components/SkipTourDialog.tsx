/*
 * Asks whether to skip the tour, in fixed words. The caller holds the visibility and must close
 * the dialog itself, also after a confirmation: the props go straight on to ConfirmDialog.
 */
import { ConfirmDialog } from '@habitra/native-ui'
import { common } from '../../../utils/strings'
import { localeStrings } from '../strings'

interface SkipTourDialogProps {
  visible: boolean
  onClose: () => void
  onConfirm: () => void
}

export function SkipTourDialog(props: SkipTourDialogProps) {
  const { skip_tour_title, skip_tour_text, skip_for_now } = localeStrings
  return (
    <ConfirmDialog
      {...props}
      title={skip_tour_title}
      description={skip_tour_text}
      confirmText={skip_for_now}
      cancelText={common.localeStrings.cancel}
    />
  )
}
