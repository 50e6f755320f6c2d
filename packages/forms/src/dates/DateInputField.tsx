/*
 * Wraps the three date boxes in a labelled field with a clear button. The value belongs to the
 * parent: a change passes through onChange, with a Date added if isDateValue accepts the parts.
 * The same actions ref goes to the field and to the boxes, and after a paste it moves the focus to
 * the year, the box with index 2.
 */
import { SegmentedField, useSegmentedInputsActions, type SegmentedFieldProps } from '@habitra/shared-ui'
import { useImperativeHandle, type Ref } from 'react'
import { DateBoxes } from './DateBoxes'
import { fromDateObject, isDateValue, toDateObject, type DateObject } from './dateValues'
import { useDateTexts } from './strings'

interface DateInputFieldActions {
  updateValues: (date?: Date) => void
  resetFocus: () => void
}

export interface DateInputFieldProps extends SegmentedFieldProps {
  ref?: Ref<DateInputFieldActions>
  /**
   * An object counts as filled even with a single part, so a half-typed date can be cleared.
   */
  value?: DateObject | null
  /** Nothing once the field is empty; the date comes along as soon as all parts are there. */
  onChange: (value?: DateObject, date?: Date) => void
  /** For screen readers. */
  monthLabel?: string
  dayLabel?: string
  yearLabel?: string
}

/** A date that is typed in parts. */
export function DateInputField({
  ref,
  value,
  onChange,
  monthLabel,
  dayLabel,
  yearLabel,
  ...field
}: DateInputFieldProps) {
  const texts = useDateTexts()
  const actions = useSegmentedInputsActions()
  // Without a dependency list the handle is renewed on every render and calls the latest onChange.
  useImperativeHandle(ref, () => ({
    // Without a date nothing happens, so this cannot empty the field.
    updateValues: (date) => date && onChange(toDateObject(date), date),
    resetFocus: () => actions.current?.focus(),
  }))
  return (
    <SegmentedField
      {...field}
      actions={actions}
      name={[field.label, texts.dateInput].filter(Boolean).join(' ')}
      hasSmallLabel
      hasValue={Boolean(value)}
      onClear={() => onChange()}
    >
      <DateBoxes
        actions={actions}
        value={value}
        labels={{ month: monthLabel ?? texts.month, day: dayLabel ?? texts.day, year: yearLabel ?? texts.year }}
        onChange={(next) => onChange(next, isDateValue(next) ? fromDateObject(next) : undefined)}
        onPasted={() => actions.current?.focusInput(2)}
      />
    </SegmentedField>
  )
}
