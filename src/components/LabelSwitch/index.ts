export { LabelSwitch } from './LabelSwitch'
