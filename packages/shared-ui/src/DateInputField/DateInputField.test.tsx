import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { DateInputField } from '.'

test.each([
  ['a pasted date without zeros', '', '2/3/2024', '02/03/2024'],
  ['one pasted over another date', '12/31/2023', '2/3/2024', '02/03/2024'],
  ['the first digit of another year', '12/31/2023', '12/31/2', '12/31/2'],
  ['a digit taken out, which is about to be replaced', '12/03/2024', '1/03/2024', '10/32/024'],
])('%s', (_why, value, text, result) => {
  const onChangeText = jest.fn()
  render(<DateInputField label="Date" textInputProps={{ value, onChangeText }} />, { wrapper: ThemeProvider })
  fireEvent.changeText(screen.getByLabelText('Date'), text)
  expect(onChangeText).toHaveBeenCalledWith(result)
})
