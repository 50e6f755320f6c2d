import { useModalState } from '@habitra/hooks'
import { useImperativeHandle, useRef, type ReactNode, type Ref } from 'react'
import type { View } from 'react-native'
import { FilterButtonBase } from './FilterButtonBase'
import { FilterMenuBase } from './FilterMenuBase'
import { FiltersMenuContent } from './FiltersMenuContent'
import { useFilterTexts } from './strings'
import type { FilterDef } from './types'

interface FiltersMenuHandle {
  open: () => void
  close: () => void
  toggler: () => void
}

interface FiltersMenuProps {
  /** Those that have a place of their own in the bar are left out. */
  filterDefs: readonly FilterDef[]
  /** Of the button. */
  children: ReactNode
  /** Before the menu opens. */
  onPress?: () => void
  isLoading?: boolean
  clearable?: boolean
  onPressClear?: () => void
  menuRef?: Ref<FiltersMenuHandle>
}

/** A button whose menu adds filters. */
export function FiltersMenu({ filterDefs, children, onPress, menuRef, ...button }: FiltersMenuProps) {
  const { filters } = useFilterTexts()
  const { visible, onOpen, onClose, onToggle } = useModalState()
  const target = useRef<View>(null)
  useImperativeHandle(menuRef, () => ({ open: onOpen, close: onClose, toggler: onToggle }))

  const offered = filterDefs.filter(({ persistent }) => !persistent)
  if (offered.length === 0) return null
  return (
    <>
      <FilterButtonBase
        {...button}
        label={filters}
        buttonRef={target}
        active={visible}
        onPress={() => {
          onPress?.()
          onOpen()
        }}
      >
        {children}
      </FilterButtonBase>
      <FilterMenuBase targetRef={target} visible={visible} onClose={onClose} label={filters}>
        <FiltersMenuContent filterDefs={offered} onClose={onClose} />
      </FilterMenuBase>
    </>
  )
}
