import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native'
import { useState } from 'react'
import { PhoneInputField, type PhoneInputFieldProps } from '.'

function Field(props: PhoneInputFieldProps) {
  const [value, onChangeText] = useState('')
  return <PhoneInputField label="Phone" {...props} textInputProps={{ value, onChangeText }} />
}

const show = async (props: PhoneInputFieldProps = {}) => {
  render(<Field {...props} />, { wrapper: ThemeProvider })
  await waitFor(() => expect(screen.getByLabelText('Phone')).toBeEnabled())
}
const press = (key: string, text: string) => {
  fireEvent(screen.getByLabelText('Phone'), 'keyPress', { nativeEvent: { key } })
  fireEvent.changeText(screen.getByLabelText('Phone'), text)
  return screen.getByLabelText('Phone').props.value
}

test('a number is grouped while it is typed, not while it is deleted, and gets its calling code at its end', async () => {
  await show()
  expect(press('5', '2015')).toBe('(201) 5')
  expect(press('Backspace', '(201) ')).toBe('(201) ')
  expect(press('Backspace', '(201)')).toBe('(201)')
  expect(press('3', '(201) 555-0123')).toBe('+1 201 555 0123')
})

test('a number that is filled in gets its calling code, also after something was deleted', async () => {
  await show()
  const fillIn = () => {
    fireEvent.changeText(screen.getByLabelText('Phone'), '2015550123')
    return screen.getByLabelText('Phone').props.value
  }
  fireEvent(screen.getByLabelText('Phone'), 'keyPress', { nativeEvent: { key: 'Backspace' } })
  expect(fillIn()).toBe('+1 201 555 0123')
  expect(press('Backspace', '+1 201 555 012')).toBe('+1 201 555 012')
  expect(fillIn()).toBe('+1 201 555 0123')
})

test('a field of another country groups as they do there', async () => {
  await show({ defaultCountry: 'GB' })
  expect(press('5', '0207946095')).toBe('020 7946 095')
  expect(press('8', '020 7946 0958')).toBe('+44 20 7946 0958')
})
