import { useTheme } from '@habitra/tokens'
import { otherwise } from '@habitra/utils'
import { format } from 'date-fns/format'
import { useDateLocale } from '../Calendar/useDateLocale'
import { Typography } from '../Typography'
import { useFilterAccess } from './FiltersProvider'
import { getDate, getDateRange, getOptions, getText, isOn } from './filterValues'
import { useFilterTexts } from './strings'
import type { FilterDef, FilterStateEntry } from './types'

/** What the bar shows for a filter that is set. */
export function ActiveFilterText({ filterDef }: { filterDef: FilterDef }) {
  const { colors } = useTheme()
  const access = useFilterAccess(filterDef)
  const getFilterText = useGetFilterText()
  if (filterDef.renderActiveFilterView) return filterDef.renderActiveFilterView(access)

  const text = getFilterText(filterDef, access.filter)
  const Icon = text === undefined ? filterDef.icon : undefined
  const isEmpty = filterDef.type === 'select' && getOptions(access.filter).length === 0
  return (
    <>
      {Icon && <Icon size={18} color={colors.filterButtonText} />}
      <Typography
        selectable={false}
        numberOfLines={1}
        color={isEmpty ? 'textSecondary' : undefined}
        // Beside a long text, too, the clear button is in sight on a phone.
        style={{ maxWidth: 240 }}
      >
        {text ?? 'ADD FILTER VIEW'}
      </Typography>
    </>
  )
}

/** Of a filter's value; nothing for kinds that only their own views can show. */
export function useGetFilterText() {
  const texts = useFilterTexts()
  const locale = useDateLocale()
  const write = (date: Date | undefined, pattern = 'MM/dd/yyyy') => date && format(date, pattern, { locale })

  return (filterDef: FilterDef, filter?: FilterStateEntry) => {
    const { label } = filterDef
    switch (filterDef.type) {
      case 'text':
      case 'number':
        return getText(filter) ?? label
      case 'boolean':
        return `${label}: ${isOn(filter) ? texts.yes : texts.no}`
      case 'date':
        return write(getDate(filter), filterDef.dateFormat) ?? label
      case 'date-range': {
        const days = getDateRange(filter).map((day) => write(day, filterDef.dateFormat))
        return days.filter(Boolean).join(' - ') || label
      }
      case 'select': {
        const [first, ...others] = getOptions(filter).map((option) => option.label)
        if (first === undefined) return texts.noneSelected(label)
        return others.length > 1 ? texts.andMore(first, others.length) : [first, ...others].join(', ')
      }
      case 'custom':
        return undefined
      default:
        return otherwise(filterDef, undefined)
    }
  }
}
