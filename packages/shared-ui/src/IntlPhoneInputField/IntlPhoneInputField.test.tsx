import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import { useState, type ReactNode } from 'react'
import { Text, View } from 'react-native'
import { NativePlatformProvider } from '../Platform'
import { IntlPhoneInputField } from './IntlPhoneInputField'
import type { IntlPhoneInputFieldProps } from './types'

const Modal = ({ visible, children }: { visible: boolean; children?: ReactNode }) => visible && <View>{children}</View>
const wrapper = ({ children }: { children: ReactNode }) => (
  <ThemeProvider>
    <NativePlatformProvider components={{ Modal }} hooks={{}} modules={{}}>
      {children}
    </NativePlatformProvider>
  </ThemeProvider>
)

const reported = jest.fn()
afterEach(() => reported.mockClear())

function Field({ initial = '', ...props }: IntlPhoneInputFieldProps & { initial?: string }) {
  const [value, setValue] = useState(initial)
  const onChangeText = (number: string) => {
    reported(number)
    setValue(number)
  }
  return (
    <>
      <IntlPhoneInputField label="Mobile" {...props} textInputProps={{ value, onChangeText }} />
      <Text onPress={() => setValue('')}>Reset</Text>
      <Text onPress={() => setValue('(201) 555-0123')}>Contact</Text>
    </>
  )
}

const show = async (props: Parameters<typeof Field>[0] = {}) => {
  render(<Field {...props} />, { wrapper })
  await screen.findByRole('button', { name: /Change country code/ })
}
const input = () => screen.getByLabelText('Mobile')
const countryButton = () => screen.getByRole('button', { name: /Change country code/ })

test('a number that the phone fills in arrives as it is, and brings its country', async () => {
  await show()
  fireEvent.changeText(input(), '+44 20 7946 0958')
  expect(reported.mock.calls).toEqual([['+44 20 7946 0958']])
  expect(countryButton()).toHaveAccessibleName('Change country code? United Kingdom')
  expect(input().props.value).toBe('20 7946 0958')

  // The country stays while the number is changed.
  fireEvent.changeText(input(), '20 7946 095')
  expect(reported).toHaveBeenLastCalledWith('+4420 7946 095')
  expect(input().props.value).toBe('20 7946 095')
})

test('a stored number without a calling code gets one, and a foreign one wins over the usual country', async () => {
  await show({ initial: '(201) 555-0123' })
  expect(reported.mock.calls).toEqual([['+1 201 555 0123']])
  screen.unmount()
  await show({ initial: '+34612345678', defaultCountry: 'Canada' })
  expect(countryButton()).toHaveAccessibleName('Change country code? Spain')
})

test('deleting the blank between two groups takes the digit before it, and the same number pasted loses none', async () => {
  await show({ initial: '+1 201 555 0123' })
  fireEvent(input(), 'focus')
  fireEvent.changeText(input(), '2015550123')
  expect(input().props.value).toBe('201 555 0123')
  fireEvent.changeText(input(), '201555 0123')
  expect(input().props.value).toBe('20555 0123')
})

test('an extension stands in the field while it is typed, and is no part of the number', async () => {
  await show()
  fireEvent(input(), 'focus')
  for (const typed of ['(201) 555-0123 x', '(201) 555-0123 x5', '201 555 0123 ext. 56']) {
    fireEvent.changeText(input(), typed)
    expect(reported.mock.lastCall?.[0].replace(/[^+\d]/g, '')).toBe('+12015550123')
  }
  expect(input().props.value).toBe('201 555 0123 ext. 56')
  fireEvent(input(), 'blur', { nativeEvent: {} })
  expect(input().props.value).toBe('201 555 0123')

  screen.unmount()
  await show({ initial: '+1 201 555 0123 x5' })
  expect(reported).toHaveBeenLastCalledWith('+1 201 555 0123')
})

test('after a reset, or from a contact without a calling code, the next number is not one of the country before', async () => {
  await show({ initial: '+44 20 7946 0958' })
  fireEvent.press(screen.getByText('Reset'))
  fireEvent.changeText(input(), '2015550123')
  expect(reported).toHaveBeenLastCalledWith('+1 201 555 0123')
  fireEvent.changeText(input(), '+44 20 7946 0958')
  fireEvent.press(screen.getByText('Contact'))
  expect(reported).toHaveBeenLastCalledWith('+1 201 555 0123')
})

test('another country empties the number, and only what is offered can be chosen', async () => {
  await show({
    initial: '+1 201 555 0123',
    topCountries: ['Mexico', 'Cuba'],
    includeCountries: ['Spain', 'Mexico', 'Chile', 'UnitedStates'],
  })
  fireEvent.press(countryButton())
  expect(screen.getAllByRole('radio')).toHaveLength(4)
  fireEvent.press(screen.getByRole('radio', { name: /Mexico/ }))
  expect(reported).toHaveBeenLastCalledWith('')
  expect(screen.queryByRole('radio')).toBeNull()
  fireEvent.changeText(input(), '5512345678')
  expect(reported).toHaveBeenLastCalledWith('+52 55 1234 5678')
})

test('a disabled field offers no other country, nor does one that gets disabled', async () => {
  await show({ disabled: true, initial: '+1 201 555 0123' })
  fireEvent.press(countryButton())
  expect(screen.queryByRole('radio')).toBeNull()
  expect(screen.queryByLabelText('clear value')).toBeNull()

  screen.rerender(<Field />)
  fireEvent.press(countryButton())
  expect(screen.getAllByRole('radio').length).toBeGreaterThan(0)
  screen.rerender(<Field disabled />)
  screen.rerender(<Field />)
  expect(screen.queryByRole('radio')).toBeNull()
})
