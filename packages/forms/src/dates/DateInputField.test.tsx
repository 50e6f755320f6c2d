/*
 * Tests the typed date and the typed range through the text changes that a phone sends. Birthday
 * feeds each change back as the new value, while the range is drawn with a fixed value, so there
 * only the reported change counts.
 */
import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState } from 'react'
import { DateInputField } from './DateInputField'
import { DateRangeInputField } from './DateRangeInputField'
import type { DateObject, DateRangeValue } from './dateValues'

const onChange = jest.fn()
beforeEach(() => onChange.mockReset())

/**
 * The field keeps no date itself, so typing part after part only works with a parent that stores
 * it.
 */
function Birthday() {
  const [value, setValue] = useState<DateObject>()
  const change = (next?: DateObject, date?: Date) => {
    setValue(next)
    onChange(next, date)
  }
  return <DateInputField label="Birthday" value={value} onChange={change} />
}

/** A phone's keyboard tells only what the text has become. */
const become = (label: string, text: string) =>
  fireEvent.changeText(screen.getByLabelText(`Date Input, ${label}`, { exact: false }), text)

test('a phone types into the text that is there, also when it is ahead of the field', () => {
  render(<Birthday />, { wrapper: ThemeProvider })
  become('month', '1')
  become('month', '12')
  become('day', '2')
  // '025' is '02' with a 5 typed behind it, and is read as 25.
  become('day', '025')
  become('year', '2')
  // A year of one digit already makes the date whole, so a Date comes along.
  expect(onChange).toHaveBeenLastCalledWith({ month: 12, day: 25, year: 2 }, expect.any(Date))
  // A text that gets shorter, here '25' to '2', empties the box instead of leaving a 2; without a
  // day there is no Date.
  become('day', '2')
  expect(onChange).toHaveBeenLastCalledWith({ month: 12, year: 2 }, undefined)
  // Six changes were reported so far; the letter must not add a seventh.
  become('day', 'x')
  expect(onChange).toHaveBeenCalledTimes(6)

  // A whole date put into one box fills all three. Months count from 0 in Date, so December is 11.
  become('day', '2024-12-24')
  expect(onChange).toHaveBeenLastCalledWith({ month: 12, day: 24, year: 2024 }, new Date(2024, 11, 24))
  fireEvent.press(screen.getByLabelText('clear value'))
  expect(onChange).toHaveBeenLastCalledWith(undefined, undefined)
})

// Clearing sets the value back to undefined, from which the paste has to start. The blank at the
// end is tolerated.
test('a date is pasted into a field that was begun and cleared', () => {
  render(<Birthday />, { wrapper: ThemeProvider })
  become('month', '1')
  fireEvent.press(screen.getByLabelText('clear value'))
  become('month', '12/24/2024 ')
  expect(onChange).toHaveBeenLastCalledWith({ month: 12, day: 24, year: 2024 }, new Date(2024, 11, 24))
})

test('a day typed over another replaces it', () => {
  render(<Birthday />, { wrapper: ThemeProvider })
  become('day', '2024-12-03')
  // The focus makes the next key a first one: '031' is '03' with a 1 and must become day 1, after
  // which '015' gives 15 and not something built on the old 3.
  fireEvent(screen.getByLabelText('Date Input, day', { exact: false }), 'focus')
  become('day', '031')
  become('day', '015')
  expect(onChange).toHaveBeenLastCalledWith({ month: 12, day: 15, year: 2024 }, new Date(2024, 11, 15))
})

test('a range is cleared once both ends have something in them', () => {
  const show = (value: DateRangeValue) =>
    render(<DateRangeInputField value={value} onChange={onChange} />, { wrapper: ThemeProvider })
  // The end is an empty object, so there is nothing to clear yet in the sense of the field.
  show([{ month: 3, day: 1, year: 2024 }, {}])
  expect(screen.queryByLabelText('clear value')).toBeNull()
  // The start is reported along unchanged, and without dates, as the end is not whole.
  become('end month', '4')
  expect(onChange).toHaveBeenLastCalledWith([{ month: 3, day: 1, year: 2024 }, { month: 4 }], undefined)
  screen.unmount()
  // One part at each end is enough for the clear button.
  show([{ month: 3 }, { year: 2 }])
  fireEvent.press(screen.getByLabelText('clear value'))
  // A cleared range is two empty objects, not undefined.
  expect(onChange).toHaveBeenLastCalledWith([{}, {}], undefined)
})
