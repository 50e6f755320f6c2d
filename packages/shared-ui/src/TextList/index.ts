export { OrderedList, OrderedListItem } from './OrderedList'
export { UnorderedList, UnorderedListItem } from './UnorderedList'
