import { ActiveFilterText, useGetFilterText } from './ActiveFilterText'
import { FilterButton } from './FilterButton'
import { FilterRow } from './FilterRow'
import { useFilter, useFilters } from './FiltersProvider'
import type { FilterDef } from './types'

/** A chip for each filter that is set and has no place of its own in the bar. */
export function ActiveFilters({ filterDefs }: { filterDefs: readonly FilterDef[] }) {
  const { filterState } = useFilters()
  return (
    <FilterRow>
      {filterState.map(({ id }, index) => {
        const filterDef = filterDefs.find((def) => def.id === id)
        // A filter may have been added twice.
        const copy = filterState.slice(0, index).filter((entry) => entry.id === id).length
        return filterDef && !filterDef.persistent && <ActiveFilter key={`${copy}-${id}`} filterDef={filterDef} />
      })}
    </FilterRow>
  )
}

function ActiveFilter({ filterDef }: { filterDef: FilterDef }) {
  return (
    <FilterButton filterDef={filterDef} name={useFilterName(filterDef)} clearable>
      <ActiveFilterText filterDef={filterDef} />
    </FilterButton>
  )
}

/** The value alone doesn't tell a screen reader what is filtered by it. */
export function useFilterName(filterDef: FilterDef) {
  const filter = useFilter(filterDef.id)
  const text = useGetFilterText()(filterDef, filter)
  if (!text || filterDef.renderActiveFilterView) return undefined
  return text.startsWith(filterDef.label) ? text : `${filterDef.label}: ${text}`
}
