/*
 * Joins two sets of date boxes, start and end, into one field. A change at one end is combined
 * with the other end as it stands, and both go to onChange together. An end whose boxes are all
 * emptied comes in as undefined and is passed on as an empty object, so the parent gets a pair
 * each time.
 */
import {
  SegmentedField,
  SegmentedInputSpacer,
  useSegmentedInputsActions,
  type SegmentedFieldProps,
} from '@habitra/shared-ui'
import { useImperativeHandle, type Ref } from 'react'
import { DateBoxes } from './DateBoxes'
import { fromDateRangeValue, toDateObject, type DateObject, type DateRangeValue } from './dateValues'
import { useDateTexts } from './strings'

interface DateRangeInputFieldActions {
  /**
   * A date left out empties its end: with only a startDate, the end is reported as {}.
   */
  updateValues: (dates: { startDate?: Date; endDate?: Date }) => void
  resetFocus: () => void
}

export interface DateRangeInputFieldProps extends SegmentedFieldProps {
  ref?: Ref<DateRangeInputFieldActions>
  value?: DateRangeValue | null
  /** The dates come along as soon as all parts of both are there. */
  onChange: (value: DateRangeValue, dates?: [start: Date, end: Date]) => void
}

/** A first and a last day that are typed in parts. In a narrow field they stand below each other. */
export function DateRangeInputField({ ref, value, onChange, ...field }: DateRangeInputFieldProps) {
  const texts = useDateTexts()
  const actions = useSegmentedInputsActions()
  // Without a value both ends are undefined and their boxes empty.
  const [start, end] = value ?? []

  // Takes both ends and adds the dates only if both can be made: a whole start with an end of {
  // month: 4 } is reported with undefined as dates.
  const report = (...range: DateRangeValue) => {
    const [startDate, endDate] = fromDateRangeValue(range)
    onChange(range, startDate && endDate && [startDate, endDate])
  }
  // Renewed on every render, so a call reaches the latest onChange.
  useImperativeHandle(ref, () => ({
    updateValues: ({ startDate, endDate }) =>
      report(startDate ? toDateObject(startDate) : {}, endDate ? toDateObject(endDate) : {}),
    resetFocus: () => actions.current?.focus(),
  }))

  // The start takes the boxes 0 to 2 and the end 3 to 5, so 3 is the month of the end. A paste at
  // either end leads there.
  const focusEnd = () => actions.current?.focusInput(3)
  return (
    <SegmentedField
      {...field}
      actions={actions}
      name={[field.label, texts.dateInput].filter(Boolean).join(' ')}
      hasValue={hasPart(start) && hasPart(end)}
      onClear={() => report({}, {})}
    >
      <DateBoxes
        actions={actions}
        value={start}
        labels={texts.start}
        onChange={(next = {}) => report(next, end ?? {})}
        onPasted={focusEnd}
      >
        <SegmentedInputSpacer>-</SegmentedInputSpacer>
      </DateBoxes>
      <DateBoxes
        actions={actions}
        firstIndex={3}
        value={end}
        labels={texts.end}
        onChange={(next = {}) => report(start ?? {}, next)}
        onPasted={focusEnd}
      />
    </SegmentedField>
  )
}

/**
 * An end may be missing or an empty object; both count as empty. The clear button needs a part at
 * both ends, so { month: 3 } and {} do not show it.
 */
const hasPart = (date: DateObject = {}) => Object.values(date).some((part) => part !== undefined)
