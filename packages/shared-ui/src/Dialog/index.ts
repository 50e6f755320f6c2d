export { AlertDialogBase, type AlertDialogBaseProps } from './AlertDialogBase'
export { ConfirmDialogBase, type ConfirmDialogBaseProps } from './ConfirmDialogBase'
export { Dialog, type DialogProps } from './Dialog'
export {
  DialogAction,
  DialogContent,
  DialogDescription,
  DialogTitle,
  type DialogActionProps,
  type DialogActionType,
} from './DialogContent'
export { PromptDialogBase, type PromptDialogBaseProps } from './PromptDialogBase'
export { ScrollingDialogContent } from './ScrollingDialogContent'
