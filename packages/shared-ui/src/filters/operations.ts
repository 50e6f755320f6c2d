import type { FilterStateEntry, SetFilterState } from './types'

interface Setter {
  setFilterState: SetFilterState
}

/** Appends, also when the filter is set already. */
export const getAddFilter =
  ({ setFilterState }: Setter) =>
  (entry: FilterStateEntry) =>
    setFilterState((state) => [...state, entry])

/** A filter that is set already keeps its place. */
export const getSetFilter =
  ({ setFilterState }: Setter) =>
  (entry: FilterStateEntry) =>
    setFilterState((state) =>
      state.some(({ id }) => id === entry.id)
        ? state.map((held) => (held.id === entry.id ? entry : held))
        : [...state, entry],
    )

export const getRemoveFilter =
  ({ setFilterState }: Setter) =>
  (id: string) =>
    setFilterState((state) => state.filter((held) => held.id !== id))

export const getRemoveAllFilters =
  ({ setFilterState }: Setter) =>
  () =>
    setFilterState([])
