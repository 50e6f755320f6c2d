export { SearchInput } from './SearchInput'
