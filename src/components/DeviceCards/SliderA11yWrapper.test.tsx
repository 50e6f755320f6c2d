import { ThemeProvider } from '@habitra/native-ui'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceCardSlider } from './DeviceCardSlider'

test.each([
  ['increment_by_10', 95, false, [[100]]],
  ['decrement', 0, false, [[0]]],
  ['decrement_by_5', 42, false, [[37]]],
  ['increment', 42, true, []],
])('"%s" at %i, disabled: %s, chooses %j', (actionName, value, disabled, chosen) => {
  const onValueChange = jest.fn()
  render(
    <ThemeProvider>
      <DeviceCardSlider aria-label="Lamp" value={value} disabled={disabled} onValueChange={onValueChange} />
    </ThemeProvider>,
  )
  const slider = screen.getByRole('slider', { name: 'Lamp', value: { now: value, text: `${value} percent` } })
  fireEvent(slider, 'accessibilityAction', { nativeEvent: { actionName } })
  expect(onValueChange.mock.calls).toEqual(chosen)
})
