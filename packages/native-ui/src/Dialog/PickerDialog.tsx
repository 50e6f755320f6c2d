import {
  Dialog,
  DialogAction,
  DialogTitle,
  ScrollingDialogContent,
  useTheme,
  type DialogActionProps,
} from '@habitra/shared-ui'
import { useId, type PropsWithChildren } from 'react'

interface PickerDialogProps extends PropsWithChildren {
  visible: boolean
  onClose: () => void
  title?: string
}

/** Holds what a field's value is chosen with. A phone on its side may be lower than that. */
export function PickerDialog({ visible, onClose, title, children }: PickerDialogProps) {
  const { spacing } = useTheme()
  const titleID = useId()
  return (
    <Dialog visible={visible} onClose={onClose} titleID={titleID}>
      <ScrollingDialogContent
        contentContainerStyle={{ alignItems: 'center', gap: 20, minWidth: 288, padding: spacing.md }}
      >
        <DialogTitle id={titleID} font="semibold">
          {title}
        </DialogTitle>
        {children}
      </ScrollingDialogContent>
    </Dialog>
  )
}

/** About as wide as the calendar or clock above it. */
export const PickerAction = (props: Omit<DialogActionProps, 'style'>) => (
  <DialogAction {...props} style={{ width: 280, maxWidth: '100%' }} />
)
