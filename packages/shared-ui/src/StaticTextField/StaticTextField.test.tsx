/*
 * Renders the field through the shared `show` helper and checks it as a screen reader and a finger
 * would meet it. The table covers the accessible name and whether a clear button is there; the
 * later tests press the box, the label, the clear button and a button drawn by `renderValue`. One
 * `onPress` mock serves them all and is reset after each test, so the call counts start from zero.
 */
import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { StaticTextField, type StaticTextFieldProps } from './StaticTextField'

const onPress = jest.fn()
afterEach(() => onPress.mockReset())
const show = (props: StaticTextFieldProps<unknown>) =>
  render(<StaticTextField label="Room" onPress={onPress} {...props} />, { wrapper: ThemeProvider })

// The columns are title, props, accessible name and whether clearing is offered. The name joins
// label and text with a comma and drops an empty text, so `NaN` leaves plain 'Room'.
test.each<[string, StaticTextFieldProps<unknown>, string, boolean]>([
  ['a text is shown as it is', { value: 'Hall' }, 'Room, Hall', true],
  ['so are the digits of a number, and 0 is one', { value: 0 }, 'Room, 0', true],
  ['what is no number is no value', { value: NaN }, 'Room', false],
  ['anything else is put into words', { value: ['a'], transformValue: String }, 'Room, a', true],
  ['an empty list is no value', { value: [], transformValue: String }, 'Room', false],
  ['a value that has to stay offers no clearing', { value: 'Hall', clearable: false }, 'Room, Hall', false],
  ['nor does a disabled field', { value: 'Hall', disabled: true }, 'Room, Hall', false],
])('%s', (_why, props, name, canClear) => {
  show(props)
  expect(screen.getByRole('button', { name })).toBeOnTheScreen()
  expect(screen.queryByLabelText('clear value') !== null).toBe(canClear)
})

test('box and label are pressed, unless the field is disabled; clearing presses neither', () => {
  const onClear = jest.fn()
  show({ value: 'Hall', onClear })
  fireEvent.press(screen.getByLabelText('clear value'))
  expect(onClear).toHaveBeenCalledTimes(1)
  expect(onPress).not.toHaveBeenCalled()
  const pressBoth = () => {
    fireEvent.press(screen.getByText('Hall'))
    fireEvent.press(screen.getByText('Room', { includeHiddenElements: true }))
  }
  pressBoth()
  expect(onPress).toHaveBeenCalledTimes(2)

  // Rerendering keeps the mock's count, so a total that is still 2 proves that neither press got
  // through.
  screen.rerender(<StaticTextField label="Room" value="Hall" disabled onPress={onPress} />)
  pressBoth()
  expect(onPress).toHaveBeenCalledTimes(2)
})

test('a value may bring buttons of its own, beside the one that the field is', () => {
  const remove = jest.fn()
  const button = <Text onPress={remove}>Remove Hall</Text>
  // `transformValue` still supplies the name here; with `renderValue` alone the field would be
  // called just 'Room'.
  show({ value: ['Hall'], transformValue: String, renderValue: () => button })
  fireEvent.press(screen.getByText('Remove Hall'))
  expect(remove).toHaveBeenCalledTimes(1)
  expect(onPress).not.toHaveBeenCalled()
  fireEvent.press(screen.getByRole('button', { name: 'Room, Hall' }))
  expect(onPress).toHaveBeenCalledTimes(1)
})
