export { BottomDrawer } from './BottomDrawer'
export { CloseButton } from './CloseButton'
export { InfoDrawer } from './InfoDrawer'
export { Popover, usePopoverTitleID, type PopoverProps } from './Popover'
