import { usePickerState } from '@habitra/hooks'
import { format as writeDate } from 'date-fns/format'
import { isValid } from 'date-fns/isValid'
import { parse } from 'date-fns/parse'
import type { CalendarProps } from './Calendar'

/** Any other text stands for "yyyy-mm-dd". */
type DateFormat = 'mm/dd/yyyy' | 'dd/mm/yyyy' | (string & {})

const patterns: Record<string, string> = { 'mm/dd/yyyy': 'MM/dd/yyyy', 'dd/mm/yyyy': 'dd/MM/yyyy' }

export type DateChoice =
  | { valueAsDate?: true; value?: Date | null; onChangeDate: (date?: Date) => void }
  /** The value is a text in `format`. */
  | { valueAsDate: false; value?: string | null; onChangeDate: (date?: string) => void }

/** Which days can be chosen, and how the week is laid out. */
type CalendarSettings = Pick<
  CalendarProps,
  'today' | 'startOfWeekDayIndex' | 'filterDate' | 'minDate' | 'maxDate' | 'excludeDates' | 'includeDates'
>

export type DatePickerFieldOptions = DateChoice &
  CalendarSettings & {
    format?: DateFormat
    closeOnChange?: boolean
    disabled?: boolean
    /** The calendar was closed, be it by a choice. */
    onClose?: () => void
    onClear?: () => void
  }

/** What a field, a popover and the calendar in it need to choose a date together. */
export function useDatePickerField(options: DatePickerFieldOptions) {
  const { value, format = 'mm/dd/yyyy', closeOnChange = true } = options
  const { today, startOfWeekDayIndex, filterDate, minDate, maxDate, excludeDates, includeDates } = options
  const pattern = patterns[format] ?? 'yyyy-MM-dd'
  const { visible, onOpen, onClose: hide } = usePickerState(options.disabled)

  const report = (date?: Date) => {
    if (options.valueAsDate === false) options.onChangeDate(date && writeDate(date, pattern))
    else options.onChangeDate(date)
  }
  const close = () => {
    hide()
    options.onClose?.()
  }
  return {
    inputProps: {
      value,
      transformValue: (shown?: Date | string | null) =>
        shown instanceof Date ? (isValid(shown) ? writeDate(shown, pattern) : '') : (shown ?? ''),
      onPress: onOpen,
      onClear: () => {
        onOpen()
        report()
        options.onClear?.()
      },
    },
    popoverProps: { visible, onClose: close },
    calendarProps: {
      today,
      startOfWeekDayIndex,
      filterDate,
      minDate,
      maxDate,
      excludeDates,
      includeDates,
      selectedDate: readDate(value, pattern),
      onChangeDate: (date?: Date) => {
        if (closeOnChange) close()
        report(date)
      },
    },
  }
}

/** Nothing for what is no date, be it a text or a `Date` made of one. */
function readDate(value: Date | string | null | undefined, pattern: string): Date | undefined {
  const date = typeof value === 'string' ? parse(value, pattern, new Date()) : value
  return date && isValid(date) ? date : undefined
}
