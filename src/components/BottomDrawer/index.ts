export { BottomDrawer, type BottomDrawerProps } from './BottomDrawer'
export { InfoDrawer } from './InfoDrawer'
export { Popover, usePopoverTitleID, type PopoverProps } from './Popover'
