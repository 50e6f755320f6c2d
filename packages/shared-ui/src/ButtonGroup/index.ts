export { ButtonGroup, type ButtonGroupOption, type ButtonGroupProps } from './ButtonGroup'
