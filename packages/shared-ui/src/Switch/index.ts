export { Switch, type SwitchProps } from './Switch'
export { SwitchBase, type SwitchBaseProps } from './SwitchBase'
