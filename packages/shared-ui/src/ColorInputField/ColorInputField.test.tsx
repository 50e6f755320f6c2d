import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { ColorInputField } from './ColorInputField'

test.each([
  ['puts the sign in front', 'ff00', '#ff00'],
  ['keeps a single one', '#12-34', '#1234'],
  ['a cleared field is empty', '', ''],
  ['a text too long for a colour stays as it is', '#ff00aab', '#ff00aab'],
])('%s', (_why, typed, reported) => {
  const onChangeText = jest.fn()
  render(<ColorInputField label="Colour" textInputProps={{ onChangeText }} />, { wrapper: ThemeProvider })
  fireEvent.changeText(screen.getByLabelText('Colour'), typed)
  expect(onChangeText).toHaveBeenCalledWith(reported)
})
