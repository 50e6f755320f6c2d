export { LegacyCard, LegacyCardFlatListSeparator, type LegacyCardProps } from './LegacyCard'
export { LegacyFlatListFooterLoader } from './LegacyFlatListFooterLoader'
export { LegacyListItem, type LegacyListItemProps } from './LegacyListItem'
export {
  LegacySelectableListItem,
  LegacySelectableListItemLoading,
  type LegacySelectableListItemProps,
} from './LegacySelectableListItem'
export {
  LegacyCardFlatList,
  LegacyFlatList,
  LegacySelectableFlatList,
  type LegacyFlatListProps,
  type LegacySelectableFlatListProps,
} from './lists'
export { LegacyCardFlatListNV, LegacyFlatListNV, type LegacyFlatListNVProps } from './listsNV'
