export { Badge as ListItemBadge } from '../Badge'
export { CheckboxBase as ListItemCheckbox } from '../Checkbox'
export { Radio as ListItemRadio } from '../Radio'
export { ListItemCircularProgress } from './ListItemCircularProgress'
export {
  ListItemContainer,
  ListItemLeftDetail,
  ListItemRightDetail,
  type ListItemContainerProps,
} from './ListItemContainer'
export { ListItemLabelValue } from './ListItemLabelValue'
export { ListItemSwitch } from './ListItemSwitch'
export { ListItemTouchableContainer, type ListItemTouchableProps } from './ListItemTouchableContainer'
export { ListItemHeader, ListItemValue } from './ListItemValue'
export { ListItemLoadingContainer, ListItemLoadingLabelValue, ListItemLoadingValue } from './loading'
export { SwipeableRow } from './LateSwipeableRow'
export type { ListItemSwipeAction, SwipeableRowHandle } from './SwipeableRow'
