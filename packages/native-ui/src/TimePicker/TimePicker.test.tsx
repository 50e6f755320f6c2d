import { NativePlatformProvider, ThemeProvider } from '@habitra/shared-ui'
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { PropsWithChildren } from 'react'
import { Modal } from '../Modal'
import { TimePicker } from './TimePicker'
import { TimePickerField } from './TimePickerField'

const wrapper = ({ children }: PropsWithChildren) => (
  <ThemeProvider>
    <NativePlatformProvider components={{ Modal }} hooks={{}} modules={{}}>
      {children}
    </NativePlatformProvider>
  </ThemeProvider>
)
// Dialogs stay where they are in their movement.
beforeEach(() => jest.useFakeTimers())

const press = (name: string | RegExp) => fireEvent.press(screen.getByRole('button', { name }))

test('a 24-hour clock reads the afternoon as it is', () => {
  render(<TimePicker is24Hour value="14:05:00" onChange={jest.fn()} />, { wrapper })
  expect(screen.getByRole('button', { name: 'Hour: 14' })).toBeOnTheScreen()
})

test('each opening starts from the time that counts then', () => {
  const onChange = jest.fn()
  const field = (value: string) => <TimePickerField label="Time" value={value} onChange={onChange} />
  render(field('09:15:00'), { wrapper })
  press(/^Time/)
  fireEvent.press(screen.getByRole('radio', { name: 'pm' }))
  press('Cancel')
  screen.rerender(field('12:30:00'))
  press(/^Time/)
  press('Ok')
  expect(onChange.mock.calls).toEqual([['12:30:00']])
})

test('a text that is no time leaves the field empty', () => {
  render(<TimePickerField label="Time" value="9:15 AM" onChange={jest.fn()} />, { wrapper })
  expect(screen.getByRole('button', { name: 'Time' })).toBeOnTheScreen()
})
