export { BlankDialog } from './BlankDialog'
export { default as LeavingAppDialog } from './LeavingAppDialog'
export { MultipleChoiceDialog, type Choice, type MultipleChoiceDialogProps } from './MultipleChoiceDialog'
export { closeScreen, PreventBackDialog, type PreventBackHandle } from './PreventBackDialog'
