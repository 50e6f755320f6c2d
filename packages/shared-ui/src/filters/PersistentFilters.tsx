/*
 * Draws a row of the filters that are marked persistent, each in a component of its own, so that a
 * filter's hooks belong to it alone. A view given by the definition wins; otherwise the type
 * decides between a box that writes to the state with every change of its text and a button that
 * shows the label or the value that is set. Both go through the provider's hooks, and outside a
 * provider nothing typed here would be kept.
 */
import { useTheme } from '@habitra/tokens'
import { otherwise } from '@habitra/utils'
import { Typography } from '../Typography'
import { ActiveFilterText } from './ActiveFilterText'
import { useFilterName } from './ActiveFilters'
import { FilterButton } from './FilterButton'
import { FilterRow } from './FilterRow'
import { useFilter, useFilterAccess } from './FiltersProvider'
import { FilterTextInput } from './FilterTextInput'
import { getText } from './filterValues'
import type { FilterDef, TextFilterDef } from './types'

/** The filters that stand in the bar whether or not they are set. */
export const PersistentFilters = ({ filterDefs }: { filterDefs: readonly FilterDef[] }) => (
  <FilterRow>
    {filterDefs.map(
      (filterDef) => filterDef.persistent && <PersistentFilter key={filterDef.id} filterDef={filterDef} />,
    )}
  </FilterRow>
)

const noView = <Typography>ADD FILTER VIEW</Typography>

/**
 * The hook stands before the early return because hooks have to run in the same order on every
 * render. `renderPersistentView` is called as a plain function, so a hook used directly inside it
 * would count as one of this component.
 */
function PersistentFilter({ filterDef }: { filterDef: FilterDef }) {
  const access = useFilterAccess(filterDef)
  if (filterDef.renderPersistentView) return filterDef.renderPersistentView(access)
  switch (filterDef.type) {
    case 'text':
    case 'number':
      return <PersistentFilterTextInput filterDef={filterDef} />
    case 'boolean':
    case 'date':
    case 'date-range':
    case 'select':
      return <PersistentFilterButtonBase filterDef={filterDef} />
    case 'custom':
      // `renderControl` is the only view that a custom filter must bring, and it needs a menu to
      // close, so it can't fill the place in the bar.
      return noView
    default:
      // The cases above cover every type of `FilterDef`, so only a definition that got past the
      // type check ends up here.
      return otherwise(filterDef, noView)
  }
}

function PersistentFilterButtonBase({ filterDef }: { filterDef: FilterDef }) {
  const { colors } = useTheme()
  // The entry counts, not what it holds: a filter set to `false`, `0` or an empty list is set,
  // too, and can be cleared.
  const isSet = useFilter(filterDef.id) !== undefined
  const name = useFilterName(filterDef)
  const { icon: Icon, label } = filterDef
  return (
    <FilterButton filterDef={filterDef} name={isSet ? name : undefined} clearable={isSet}>
      {isSet ? (
        <ActiveFilterText filterDef={filterDef} />
      ) : (
        <>
          {Icon && <Icon size={18} color={colors.filterButtonText} />}
          <Typography selectable={false}>{label}</Typography>
        </>
      )}
    </FilterButton>
  )
}

/** Filters while it is typed. */
function PersistentFilterTextInput({ filterDef }: { filterDef: TextFilterDef }) {
  const { colors, fonts, isLightMode, rounding, shadows } = useTheme()
  // An emptied box removes the entry instead of storing an empty string, so the filter then counts
  // as not set.
  const { filter, setFilterValue, removeFilter } = useFilterAccess(filterDef)
  // `textInputProps` and `style` are taken out to be merged with the box's own looks. The rest is
  // spread last and therefore overrides what is set here, the handlers included.
  const { icon: Icon, label, inputProps: { textInputProps, style, ...inputProps } = {} } = filterDef
  return (
    <FilterTextInput
      label={label}
      // Nothing else in the bar says what the box is for.
      placeholder={label}
      value={getText(filter) ?? ''}
      onChangeText={(text) => (text ? setFilterValue(text) : removeFilter())}
      onClearInput={removeFilter}
      StartAdornment={Icon && <Icon size={18} color={colors.filterButtonText} />}
      textInputProps={{ ...textInputProps, style: [fonts.regular, { fontSize: 16 }, textInputProps?.style] }}
      style={[
        {
          width: 160,
          height: 34,
          borderWidth: 1,
          borderColor: colors.filterButtonBorder,
          borderRadius: rounding.md,
          backgroundColor: colors.filterButtonBackground,
        },
        isLightMode && shadows.filterButton,
        style,
      ]}
      focusedStyle={{ borderColor: colors.borderMedium }}
      {...inputProps}
    />
  )
}
