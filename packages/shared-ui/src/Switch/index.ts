export { SwitchBase, type SwitchBaseProps } from './SwitchBase'
