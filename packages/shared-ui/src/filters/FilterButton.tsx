import { useModalState } from '@habitra/hooks'
import { useEffect, useEffectEvent, useRef, type ReactNode } from 'react'
import type { View } from 'react-native'
import { FilterButtonBase } from './FilterButtonBase'
import { FilterControlHeader } from './FilterControlHeader'
import { FilterControlMenuView } from './FilterControlMenuView'
import { FilterMenuBase } from './FilterMenuBase'
import { useFilterAccess } from './FiltersProvider'
import { getOptions } from './filterValues'
import type { FilterDef } from './types'

interface FilterButtonProps {
  filterDef: FilterDef
  /** What a screen reader calls the button; else it is what stands on it. */
  name?: string
  clearable: boolean
  children: ReactNode
}

/** Stands in the bar for one filter and opens its control. */
export function FilterButton({ filterDef, name, clearable, children }: FilterButtonProps) {
  const { label } = filterDef
  const { filter, removeFilter } = useFilterAccess(filterDef)
  const { visible, onOpen, onClose } = useModalState()
  const target = useRef<View>(null)

  const settle = useEffectEvent(() => {
    if (filterDef.onMenuClose) filterDef.onMenuClose({ filterDef, filter, removeFilter })
    else if (filterDef.type === 'select' && filter && getOptions(filter).length === 0) removeFilter()
  })
  // Only then is there what the control has stored with its last press.
  useEffect(() => (visible ? () => settle() : undefined), [visible])

  return (
    <>
      <FilterButtonBase
        label={label}
        name={name}
        buttonRef={target}
        active={visible}
        onPress={onOpen}
        clearable={clearable}
        onPressClear={removeFilter}
      >
        {children}
      </FilterButtonBase>
      <FilterMenuBase targetRef={target} visible={visible} onClose={onClose} label={label}>
        <FilterControlHeader filterDef={filterDef} />
        <FilterControlMenuView filterDef={filterDef} onClose={onClose} />
      </FilterMenuBase>
    </>
  )
}
