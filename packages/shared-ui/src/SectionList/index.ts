export { SectionList, type SectionListProps } from './SectionList'
export { SelectableFlatList, type SelectableFlatListProps } from './SelectableFlatList'
export { SelectableSectionList, type SelectableSectionListProps } from './SelectableSectionList'
export type { ListSelection, SelectableRowProps } from './selection'
