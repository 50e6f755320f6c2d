import {
  AlertDialogBase,
  ConfirmDialogBase,
  Dialog,
  PromptDialogBase,
  type AlertDialogBaseProps,
  type ConfirmDialogBaseProps,
  type DialogProps,
  type PromptDialogBaseProps,
} from '@habitra/shared-ui'
import type { ComponentType } from 'react'

/** The kit's own `Dialog` unless the caller brings another. */
type InKitsDialog<Props> = Omit<Props, 'Dialog'> & { Dialog?: ComponentType<DialogProps> }

export type AlertDialogProps = InKitsDialog<AlertDialogBaseProps>
export type ConfirmDialogProps = InKitsDialog<ConfirmDialogBaseProps>
export type PromptDialogProps = InKitsDialog<PromptDialogBaseProps>

export const AlertDialog = (props: AlertDialogProps) => <AlertDialogBase Dialog={Dialog} {...props} />
export const ConfirmDialog = (props: ConfirmDialogProps) => <ConfirmDialogBase Dialog={Dialog} {...props} />
export const PromptDialog = (props: PromptDialogProps) => <PromptDialogBase Dialog={Dialog} {...props} />
