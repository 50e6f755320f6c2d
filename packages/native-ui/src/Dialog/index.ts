export * from './Dialogs'
export { PickerAction } from './PickerDialog'
