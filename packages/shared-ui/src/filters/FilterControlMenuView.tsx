import { otherwise } from '@habitra/utils'
import { useEffect } from 'react'
import { FilterControlBoolean } from './FilterControlBoolean'
import { FilterControlSelect } from './FilterControlSelect'
import { FilterControlDate, FilterControlDateRange } from './dateControls'
import { useFilterAccess } from './FiltersProvider'
import { getDate, getDateRange, getNumber, getOptions, getText, isOn } from './filterValues'
import { FilterControlNumber, FilterControlText } from './textControls'
import type { FilterDef } from './types'

interface FilterControlMenuViewProps {
  filterDef: FilterDef
  /** Closes the menu around the control. */
  onClose: () => void
  /** Off while the filter is just being added. */
  isActiveFilter?: boolean
}

/** Shows the control of a filter and stores what it reports. */
export function FilterControlMenuView({ filterDef, onClose, isActiveFilter = true }: FilterControlMenuViewProps) {
  const access = useFilterAccess(filterDef)
  const { filter, setFilterValue: store, removeFilter } = access
  const storeAndClose = (value: unknown) => {
    store(value)
    onClose()
  }

  const { type } = filterDef
  switch (filterDef.type) {
    case 'text':
      return <FilterControlText value={getText(filter)} onChange={storeAndClose} filterDef={filterDef} />
    case 'number':
      return <FilterControlNumber value={getNumber(filter)} onChange={storeAndClose} filterDef={filterDef} />
    case 'boolean':
      return <FilterControlBoolean value={isOn(filter)} onChange={store} filterDef={filterDef} />
    case 'date':
      return <FilterControlDate value={getDate(filter)} onChange={storeAndClose} filterDef={filterDef} />
    case 'date-range':
      return <FilterControlDateRange value={getDateRange(filter)} onChange={store} filterDef={filterDef} />
    case 'select':
      return (
        <FilterControlSelect
          value={getOptions(filter)}
          onChange={(options) => {
            store(options)
            if (isActiveFilter) return
            if (options.length === 0) removeFilter()
            if (!filterDef.multiple) onClose()
          }}
          filterDef={filterDef}
        />
      )
    case 'custom':
      return filterDef.renderControl({ ...access, onClose, isActiveFilter })
    default:
      return <UnknownControl type={otherwise(filterDef, type)} />
  }
}

function UnknownControl({ type }: { type: string }) {
  useEffect(() => {
    console.error(`Unknown filter type when rendering filter control: "${type}".`)
  }, [type])
  return null
}
