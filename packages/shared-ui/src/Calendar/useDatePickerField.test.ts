import { renderHook } from '@testing-library/react-native'
import { useDatePickerField } from './useDatePickerField'

test('a date that could not be read is none, on the field and in the calendar', () => {
  const options = { value: new Date('soon'), onChangeDate: jest.fn() }
  const { inputProps, calendarProps } = renderHook(() => useDatePickerField(options)).result.current
  expect(inputProps.transformValue(options.value)).toBe('')
  expect(calendarProps.selectedDate).toBeUndefined()
})
