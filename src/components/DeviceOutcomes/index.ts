export { actionButtonProps, getOutcomeProps, OutcomeControl, type OutcomeControlProps } from './controls'
export { DeviceOutcomePicker } from './DeviceOutcomePicker'
export { PickerFrame } from './PickerFrame'
