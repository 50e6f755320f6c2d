import { useTheme } from '@habitra/tokens'
import { Fragment, useId, useState, type ComponentType, type PropsWithChildren, type ReactNode } from 'react'
import { View } from 'react-native'
import { useDialogWidth, type DialogProps } from './Dialog'
import { DialogCheckbox, DialogDescription, DialogTitle } from './DialogContent'
import { ScrollingDialogContent } from './ScrollingDialogContent'

/** What the ready-made dialogs have in common. */
export interface DialogBaseProps extends Pick<DialogProps, 'visible' | 'onClose' | 'backdropOpacity' | 'testID'> {
  title: string
  /** What the screen reader says in place of the title. */
  titleLabel?: string
  /** A text, or views. */
  description?: ReactNode
  descriptionLabel?: string
  /** Shows the dialog's content. */
  Dialog: ComponentType<DialogProps>
  /** Stands around the title. */
  AutoFocusInside?: ComponentType<PropsWithChildren>
  /** Brings a checkbox, and hears of it when the resident goes on with the box ticked. */
  onChangeChecked?: (checked: boolean) => void
  checkboxLabel?: string
}

/** The tick outlives a dialog that was confirmed, and goes with one that was left. */
export function useDialogCheckbox({ onClose, onChangeChecked }: Pick<DialogBaseProps, 'onClose' | 'onChangeChecked'>) {
  const [isChecked, setChecked] = useState(false)
  return {
    isChecked,
    setChecked,
    report: () => {
      if (isChecked) onChangeChecked?.(true)
    },
    dismiss: () => {
      onClose()
      setChecked(false)
    },
  }
}

interface Props extends Omit<DialogBaseProps, 'onClose'> {
  checkbox: ReturnType<typeof useDialogCheckbox>
  closeOnOutsidePress?: boolean
  /** As narrow in wide windows as on a phone. */
  isNarrow?: boolean
  /** Between the description and the checkbox. */
  children: ReactNode
}

export function DialogLayout({
  title,
  titleLabel,
  description,
  descriptionLabel,
  Dialog,
  AutoFocusInside = Fragment,
  onChangeChecked,
  checkboxLabel,
  checkbox,
  isNarrow = false,
  children,
  ...dialog
}: Props) {
  const { spacing } = useTheme()
  const { width } = useDialogWidth()
  const id = useId()
  return (
    <Dialog {...dialog} titleID={`${id}Title`} descriptionID={`${id}Description`} onClose={checkbox.dismiss}>
      <ScrollingDialogContent
        style={{ width: isNarrow ? Math.min(328, width) : width }}
        contentContainerStyle={{ paddingVertical: spacing.md, paddingHorizontal: spacing.xl }}
      >
        <AutoFocusInside>
          <DialogTitle id={`${id}Title`} aria-label={titleLabel} style={{ textAlign: 'center' }}>
            {title}
          </DialogTitle>
        </AutoFocusInside>
        {description ? (
          <DialogDescription id={`${id}Description`} aria-label={descriptionLabel}>
            {description}
          </DialogDescription>
        ) : (
          <View style={{ height: spacing.lg }} />
        )}
        {children}
        {onChangeChecked && (
          <DialogCheckbox
            checked={checkbox.isChecked}
            onChangeChecked={checkbox.setChecked}
            label={checkboxLabel}
            style={{ marginTop: spacing.md }}
          />
        )}
      </ScrollingDialogContent>
    </Dialog>
  )
}
