export { DurationPicker } from './DurationPicker'
