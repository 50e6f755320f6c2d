/*
 * Draws the month, day and year of a date as three boxes and turns keys, arrows and pasted text
 * into a new date. The date is kept by the parent: each event works on texts derived from `value`,
 * and the result goes back as numbers through onChange. The boxes are addressed by their index in
 * the row, so two sets can share one `actions` ref if their indices do not overlap.
 */
import {
  HStack,
  SegmentedInput,
  SegmentedInputSpacer,
  useKitTexts,
  type SegmentedInputsActions,
} from '@habitra/shared-ui'
import type { ReactNode, RefObject } from 'react'
import {
  decrementDay,
  decrementMonth,
  decrementYear,
  handlePaste,
  incrementDay,
  incrementMonth,
  incrementYear,
  keyPressDay,
  keyPressMonth,
  keyPressYear,
} from './dateKeys'
import {
  numberValuesToStringObject,
  stringObjectToNumberValues,
  type DateObject,
  type DateStringObject,
} from './dateValues'

interface DateBoxesProps {
  actions: RefObject<SegmentedInputsActions | null>
  /** The place of the month in the row of boxes. */
  firstIndex?: number
  value?: DateObject | null
  labels: Record<keyof DateObject, string>
  /** Nothing once all boxes are empty. */
  onChange: (value?: DateObject) => void
  /** A whole date has been pasted and reported. */
  onPasted: () => void
  /** Stands on the line of the date. */
  children?: ReactNode
}

/**
 * Offsets from firstIndex: with a firstIndex of 3 the day is box 4.
 */
const places = { month: 0, day: 1, year: 2 }

const rules = {
  month: { keyPress: keyPressMonth, increment: incrementMonth, decrement: decrementMonth },
  day: { keyPress: keyPressDay, increment: incrementDay, decrement: decrementDay },
  year: { keyPress: keyPressYear, increment: incrementYear, decrement: decrementYear },
}

/** The boxes for month, day and year, which stay together on one line. */
export function DateBoxes({ actions, firstIndex = 0, value, labels, onChange, onPasted, children }: DateBoxesProps) {
  const { yearDigits } = useKitTexts()
  // Null and undefined both give empty boxes.
  const texts = numberValuesToStringObject(value ?? undefined)
  const report = (next: DateStringObject) => onChange(stringObjectToNumberValues(next))
  // The key rules get this to move between boxes by the name of a part instead of an index.
  const focusInput = (part: keyof DateObject) => actions.current?.focusInput(firstIndex + places[part])
  const drawBox = (part: keyof DateObject, placeholder: string) => (
    <SegmentedInput
      index={firstIndex + places[part]}
      aria-label={labels[part]}
      placeholder={placeholder}
      value={texts[part]}
      onKeyPress={(key, isFirst) => {
        // On a first key the box counts as empty, so the key replaces the part: a 1 typed over the
        // day 03 starts a new day. The other two parts stay.
        const before = isFirst ? { ...texts, [part]: undefined } : texts
        report(rules[part].keyPress(key, { value: before, focusInput }))
      }}
      onArrowUp={() => report(rules[part].increment(texts))}
      onArrowDown={() => report(rules[part].decrement(texts))}
      onPaste={(text) => {
        // A text that gives no date is ignored and changes nothing. Otherwise the date is reported
        // before onPasted, which the parents use to move the focus.
        const date = handlePaste(text)
        if (!date) return
        report(date)
        onPasted()
      }}
    />
  )
  return (
    <HStack align="center">
      {drawBox('month', 'mm')}
      <SegmentedInputSpacer>/</SegmentedInputSpacer>
      {drawBox('day', 'dd')}
      <SegmentedInputSpacer>/</SegmentedInputSpacer>
      {drawBox('year', yearDigits)}
      {children}
    </HStack>
  )
}
