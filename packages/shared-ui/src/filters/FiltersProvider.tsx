import { createContext, useContext, useMemo, useState, type PropsWithChildren } from 'react'
import { debugFiltersState } from './debug'
import { getAddFilter, getRemoveAllFilters, getRemoveFilter, getSetFilter } from './operations'
import type { FilterAccess, FilterDef, FilterState, SetFilterState } from './types'

interface FiltersContextValue {
  filters: readonly FilterDef[]
  filterState: FilterState
  setFilterState: SetFilterState
}

export const FiltersContext = createContext<FiltersContextValue>({
  filters: [],
  filterState: [],
  setFilterState: () => undefined,
})

interface FiltersProviderProps extends PropsWithChildren {
  filters: readonly FilterDef[]
  /** Counts only together with `setState`: the provider then keeps nothing by itself. */
  state?: FilterState
  /** Has to take functions, too. */
  setState?: SetFilterState
  /** What the provider's own state starts from. */
  initialState?: FilterState
}

/** Holds which filters are set, for the bar and for whoever lists what they leave. */
export const FiltersProvider = ({ filters, state, setState, initialState, children }: FiltersProviderProps) =>
  state && setState ? (
    <FiltersContext value={{ filters, filterState: state, setFilterState: setState }}>{children}</FiltersContext>
  ) : (
    <FiltersProviderInternalState filters={filters} initialState={initialState}>
      {children}
    </FiltersProviderInternalState>
  )

function FiltersProviderInternalState({
  filters,
  initialState = [],
  children,
}: Pick<FiltersProviderProps, 'filters' | 'initialState' | 'children'>) {
  const [filterState, setFilterState] = useFilterState(initialState)
  return <FiltersContext value={{ filters, filterState, setFilterState }}>{children}</FiltersContext>
}

/** For a screen that keeps the state itself and hands both to the provider. */
export const useFilterState = (initial: FilterState) => useState(initial)

export function useFilters() {
  const context = useContext(FiltersContext)
  const { filterState, setFilterState } = context
  debugFiltersState('filterState', filterState)
  // Effects of callers may depend on them.
  const operations = useMemo(() => {
    const setter = { setFilterState }
    return {
      addFilter: getAddFilter(setter),
      removeFilter: getRemoveFilter(setter),
      setFilter: getSetFilter(setter),
      removeAllFilters: getRemoveAllFilters(setter),
    }
  }, [setFilterState])
  return { ...context, ...operations }
}

export const useFilter = (id: string) => useContext(FiltersContext).filterState.find((entry) => entry.id === id)

export function useFilterAccess(filterDef: FilterDef): FilterAccess {
  const { id } = filterDef
  const { setFilter, removeFilter } = useFilters()
  return {
    filterDef,
    filter: useFilter(id),
    setFilterValue: (value) => setFilter({ id, value }),
    removeFilter: () => removeFilter(id),
  }
}
