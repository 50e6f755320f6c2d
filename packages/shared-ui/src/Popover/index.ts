export { Popover, type PopoverProps } from './Popover'
export { PopoverPanel } from './PopoverPanel'
