import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { CurrencyInputField } from './CurrencyInputField'

test('without a value the field keeps what was typed, until it is to begin with another amount', () => {
  const onChangeText = jest.fn()
  const field = (initialValue: number) => (
    <CurrencyInputField label="Rent" decimal initialValue={initialValue} textInputProps={{ onChangeText }} />
  )
  render(field(1234.5), { wrapper: ThemeProvider })
  const input = screen.getByLabelText('Rent')
  expect(input.props.value).toBe('$1,234.50')
  fireEvent.changeText(input, '12.')
  expect(onChangeText).toHaveBeenCalledWith('12.00')
  expect(input.props.value).toBe('12.')
  screen.rerender(field(80))
  expect(input.props.value).toBe('$80.00')
})
