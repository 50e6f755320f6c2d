export { ConfirmationButton, type ConfirmationButtonProps } from './ConfirmationButton'
export { ConfirmationButtonAdornment, type ConfirmationButtonAdornmentProps } from './ConfirmationButtonAdornment'
export { confirmButtonReducer, defaultConfirmButtonReducerState } from './confirmButtonReducer'
