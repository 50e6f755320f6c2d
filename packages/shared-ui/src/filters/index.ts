export { debugFilters, debugFiltersState } from './debug'
export { FilterControlDate } from './dateControls'
export { FilterControlBoolean } from './FilterControlBoolean'
export { FilterControlHeader } from './FilterControlHeader'
export { FilterControlListItem } from './FilterControlListItem'
export { FilterControlSelect } from './FilterControlSelect'
export { Filters } from './Filters'
export { FiltersContext, FiltersProvider, useFilter, useFilters, useFilterState } from './FiltersProvider'
export {
  getNextEnabledOptionIndex,
  getPreviousEnabledOptionIndex,
  isOptionDisabled,
  paginatedToOptions,
} from './selectOptions'
export { FilterControlNumber, FilterControlText } from './textControls'
export type { FilterDef, FilterState, FilterStateEntry } from './types'
