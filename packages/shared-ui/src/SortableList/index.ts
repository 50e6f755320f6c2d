export { ListItemA11yWrapper } from './ListItemA11yWrapper'
export { SortableList, type SortableListProps } from './SortableList'
export type { ActionName } from './types'
