import { act, renderHook } from '@testing-library/react-native'
import { useCalendarItems, useCalendarKeyboardEvents, useCalendarMonth, useCalendarYear } from './calendar'

const day = (text: string) => new Date(`${text}T00:00:00`)

beforeEach(() => jest.useFakeTimers({ now: day('2026-03-15') }))

type Selection = Parameters<typeof useCalendarMonth>[0]

test.each<[string, Selection, string]>([
  ['nothing selected: this month', {}, '2026-03-01'],
  ['a day of an earlier year', { selectedDate: day('2024-05-20') }, '2024-05-01'],
  ['a start alone', { selectedDateStart: day('2025-01-28') }, '2025-01-01'],
  [
    'a range into the next month',
    { selectedDateStart: day('2025-01-28'), selectedDateEnd: day('2025-02-03') },
    '2025-02-01',
  ],
  [
    'a range within a month of an earlier year',
    { selectedDateStart: day('2024-05-02'), selectedDateEnd: day('2024-05-09') },
    '2024-05-01',
  ],
])('a calendar opens on the selection: %s', (_why, selection, month) => {
  const { result } = renderHook(() => useCalendarMonth(selection))
  expect(result.current.activeMonth).toEqual(day(month))
})

test('the month can be moved, follows a new selection and stays when the selection is emptied', () => {
  const { result, rerender } = renderHook(
    (selection: Selection) => {
      const month = useCalendarMonth(selection)
      return { ...month, ...useCalendarYear(month) }
    },
    { initialProps: {} },
  )
  act(() => result.current.nextMonth())
  act(() => result.current.prevYear())
  expect([result.current.monthName, result.current.yearName]).toEqual(['April', '2025'])
  rerender({ selectedDate: day('2026-07-04') })
  expect(result.current.monthName).toBe('July')
  act(() => result.current.prevMonth())
  rerender({ selectedDate: day('2026-07-04') })
  expect(result.current.monthName).toBe('June')
  rerender({})
  expect(result.current.monthName).toBe('June')
})

test('six weeks stand under their names', () => {
  const { result } = renderHook(() =>
    useCalendarItems({ activeMonth: day('2026-03-01'), startOfWeekDayIndex: 1, formatStr: 'E' }),
  )
  expect(result.current.weeks.map((week) => week.length)).toEqual([7, 7, 7, 7, 7, 7])
  expect(result.current.weeks[0]?.[0]).toEqual(day('2026-02-23'))
  expect(result.current.weekDayNames[0]).toBe('Mon')
})

type KeyboardProps = Partial<Parameters<typeof useCalendarKeyboardEvents>[0]>

function renderKeyboard(props: KeyboardProps) {
  const onChangeDate = jest.fn()
  const { result, rerender } = renderHook(
    (changed: KeyboardProps) => {
      const { activeMonth, changeMonth } = useCalendarMonth({ selectedDate: props.selectedDate })
      return {
        ...useCalendarKeyboardEvents({ activeMonth, changeMonth, onChangeDate, ...props, ...changed }),
        activeMonth,
      }
    },
    { initialProps: {} },
  )
  const press = (key: string, shiftKey = false) =>
    act(() => result.current.handleKeyUp({ key, shiftKey, preventDefault: jest.fn() }))
  return { result, rerender, press, onChangeDate }
}

test.each([
  ['ArrowRight', false, '2026-02-01'],
  ['ArrowUp', false, '2026-01-24'],
  ['Home', false, '2026-01-25'],
  ['End', false, '2026-01-31'],
  ['PageDown', false, '2026-02-28'],
  ['PageUp', true, '2025-01-31'],
  ['Enter', false, '2026-01-31'],
])('%s (Shift: %p) from 31 January marks %s and shows its month', (key, shift, marked) => {
  const { result, press } = renderKeyboard({ selectedDate: day('2026-01-31') })
  press(key, shift)
  expect(result.current.focusedDate).toEqual(day(marked))
  expect(result.current.activeMonth.getMonth()).toBe(day(marked).getMonth())
})

test('Enter presses the marked day; a new selection takes the mark away', () => {
  const { result, rerender, press, onChangeDate } = renderKeyboard({ selectedDateStart: day('2026-03-20') })
  press('ArrowLeft')
  press('Enter')
  expect(onChangeDate).toHaveBeenCalledWith(day('2026-03-19'), day('2026-03-20'))
  rerender({ selectedDate: day('2026-03-19') })
  expect(result.current.focusedDate).toBeUndefined()
})

test('the keyboard does not start from a day that cannot be chosen', () => {
  const { result, press } = renderKeyboard({ minDate: day('2026-03-10') })
  press('ArrowDown')
  expect(result.current.focusedDate).toBeUndefined()
})
