import { Picker as SystemPicker } from '@react-native-picker/picker'
import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { Text } from 'react-native'
import { Picker } from '.'
import { Picker as FoldingPicker } from './Picker.ios'

const options = [
  { label: 'None', value: 0 },
  { label: 'Two', value: 2 },
]

test('a number shows as chosen, 0 too, and is reported as a number', () => {
  const onValueChange = jest.fn()
  render(<Picker options={options} value={0} onValueChange={onValueChange} />, { wrapper: ThemeProvider })
  const picker = screen.UNSAFE_getByType(SystemPicker)
  expect(picker.props.selectedValue).toBe('0')
  picker.props.onValueChange('2', 1)
  expect(onValueChange).toHaveBeenCalledWith(2, 1)
})

test("an iPhone's wheel is hidden until its trigger opens it", () => {
  render(
    <FoldingPicker options={options} value={2}>
      {({ value, setPickerIsVisible }) => <Text onPress={() => setPickerIsVisible(true)}>{`Chosen: ${value}`}</Text>}
    </FoldingPicker>,
    { wrapper: ThemeProvider },
  )
  const isHidden = () => screen.queryByTestId('wheel') === null
  expect(isHidden()).toBe(true)
  fireEvent.press(screen.getByText('Chosen: 2'))
  expect(isHidden()).toBe(false)
})
