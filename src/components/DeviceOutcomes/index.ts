export {
  actionButtonProps,
  DeviceOutcomeDimmer,
  DeviceOutcomeShadeControls,
  Garage,
  getOutcomeProps,
  Lock,
  Switch,
  type OutcomeControlProps,
} from './controls'
export { DeviceOutcomePicker } from './DeviceOutcomePicker'
export { PickerFrame } from './PickerFrame'
