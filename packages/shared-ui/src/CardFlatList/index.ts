export { CardFlatList, type CardFlatListProps } from './CardFlatList'
export { CardFlatListHeader } from './CardFlatListHeader'
export { CardFlatListItemWrapper } from './CardFlatListItemWrapper'
export { CardFlatListNV, type CardFlatListNVProps } from './CardFlatListNV'
