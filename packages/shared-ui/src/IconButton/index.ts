export { FloatingActionButton, type FloatingActionButtonProps } from './FloatingActionButton'
export { IconButton, type IconButtonProps } from './IconButton'
