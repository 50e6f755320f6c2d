import type { PaginatedResponse, SelectOption } from '@habitra/hooks'
import type { IconComponent, IconProps } from '@habitra/icons'
import type { Dispatch, ReactNode, SetStateAction } from 'react'
import type { CalendarProps, CalendarRangeProps } from '../Calendar'
import type { SwitchBaseProps } from '../Switch'
import type { FilterListItemState } from './FilterControlListItem'
import type { FilterTextInputProps } from './FilterTextInput'

/** A filter that is set. */
export interface FilterStateEntry {
  /** Of its definition. */
  id: string
  /** What it holds depends on the type of the filter. */
  value: unknown
}

/** In the order in which the filters were first set. */
export type FilterState = FilterStateEntry[]

export type SetFilterState = Dispatch<SetStateAction<FilterState>>

/** What a filter's own views get to read and change it. */
export interface FilterAccess {
  filterDef: FilterDef
  /** Absent while the filter isn't set. */
  filter?: FilterStateEntry
  setFilterValue: (value: unknown) => void
  removeFilter: () => void
}

interface FilterControlAccess extends FilterAccess {
  /** Closes the menu around the control. */
  onClose: () => void
  /** Whether the filter stands in the bar already; otherwise it is just being added. */
  isActiveFilter: boolean
}

interface CommonFilterDef {
  id: string
  label: string
  icon?: IconComponent
  /** In the menu and above the filter's control. */
  iconProps?: Partial<IconProps>
  /** The filter has a place of its own in the bar, in place of one in the menu. */
  persistent?: boolean
  renderMenuListItem?: (filterDef: FilterDef, onPress: () => void) => ReactNode
  renderPersistentView?: (access: FilterAccess) => ReactNode
  /** In place of the text that the bar shows for the filter once it is set. */
  renderActiveFilterView?: (access: FilterAccess) => ReactNode
  /** Hears of every time that the filter's own menu in the bar closes, and then decides what becomes of an empty list. */
  onMenuClose?: (access: Pick<FilterAccess, 'filterDef' | 'filter' | 'removeFilter'>) => void
}

export interface TextFilterDef extends CommonFilterDef {
  type: 'text' | 'number'
  inputProps?: Partial<FilterTextInputProps>
}

export interface BooleanFilterDef extends CommonFilterDef {
  type: 'boolean'
  switchProps?: Partial<SwitchBaseProps>
}

export interface DateFilterDef extends CommonFilterDef {
  type: 'date'
  /** "MM/dd/yyyy" when absent. */
  dateFormat?: string
  calendarProps?: Partial<CalendarProps>
}

export interface DateRangeFilterDef extends CommonFilterDef {
  type: 'date-range'
  /** "MM/dd/yyyy" when absent. */
  dateFormat?: string
  calendarRangeProps?: Partial<CalendarRangeProps>
}

export interface OptionLooks {
  disabled?: boolean
  iconLeft?: IconComponent
  iconRight?: IconComponent
}

export type GetItemProps = (option: SelectOption) => OptionLooks | undefined

type FilterItems = PaginatedResponse<SelectOption> | SelectOption[]

export interface SelectFilterDef extends CommonFilterDef {
  type: 'select'
  /** One page of options, from page 1 on. A plain list is all there is. */
  getItems: (request: { page: number; searchValue: string }) => FilterItems | Promise<FilterItems>
  multiple?: boolean
  /** Whether `getItems` gets a text to search by. */
  searchable?: boolean
  initialSearchValue?: string
  searchInputProps?: Partial<FilterTextInputProps>
  /** Whether more than two picked options are folded up. */
  collapsibleSelectedItems?: boolean
  getItemProps?: GetItemProps
  /** Draws an option, which has to pass on all of `state` to what can be pressed. */
  renderItem?: (option: SelectOption, state: FilterListItemState) => ReactNode
  /** Hears of an option that is pressed in the list. */
  onItemPress?: (option: SelectOption) => void
}

interface CustomFilterDef extends CommonFilterDef {
  type: 'custom'
  renderControl: (access: FilterControlAccess) => ReactNode
}

/** A filter that a screen offers. */
export type FilterDef =
  TextFilterDef | BooleanFilterDef | DateFilterDef | DateRangeFilterDef | SelectFilterDef | CustomFilterDef

/** What every control of a filter takes. It stores nothing by itself. */
export interface FilterControlProps<Value, Def extends FilterDef = FilterDef> {
  value?: Value
  onChange: (value: Value) => void
  filterDef: Def
}
