/*
 * Opens the sheet of four picker fields, disables the field and enables it again. The same steps
 * run for each row of the table.
 */
import { NativePlatformProvider, type ModalProps } from '@habitra/shared-ui'
import { ThemeProvider } from '@habitra/tokens'
import { fireEvent, render, screen } from '@testing-library/react-native'
import type { ReactElement } from 'react'
import { View } from 'react-native'
import { DatePickerField } from '../dates/DatePickerField'
import { DateRangePickerField } from '../dates/DateRangePickerField'
import { TimePickerField } from '../times/TimePickerField'
import { ColorPickerField } from './ColorPickerField'

/**
 * Draws its children only while `visible`, so finding `sheet` in the tree means that the picker is
 * open.
 */
const Modal = ({ visible, children }: ModalProps) => visible && <View testID="sheet">{children}</View>
const wrap = (field: ReactElement) => (
  <ThemeProvider>
    <NativePlatformProvider components={{ Modal }} hooks={{}} modules={{}}>
      {field}
    </NativePlatformProvider>
  </ThemeProvider>
)

const ignore = () => {}
// A row holds the word for the title, the accessible name of the button that opens the picker, and
// a function that draws the field enabled or disabled.
test.each<[string, string, (disabled: boolean) => ReactElement]>([
  ['colour', 'Wall', (disabled) => <ColorPickerField label="Wall" disabled={disabled} onChange={ignore} />],
  ['date', 'Day', (disabled) => <DatePickerField label="Day" disabled={disabled} onChangeDate={ignore} />],
  ['range', 'open calendar', (disabled) => <DateRangePickerField disabled={disabled} onChange={ignore} />],
  ['time', 'toggle time picker', (disabled) => <TimePickerField disabled={disabled} onChange={ignore} />],
])('the picker of a %s closes when its field gets disabled, and stays closed', (_what, button, field) => {
  render(wrap(field(false)))
  fireEvent.press(screen.getByRole('button', { name: button }))
  expect(screen.getByTestId('sheet')).toBeOnTheScreen()
  screen.rerender(wrap(field(true)))
  expect(screen.queryByTestId('sheet')).toBeNull()
  // A picker that merely hid its sheet while disabled would pass the check before this one and
  // open again here.
  screen.rerender(wrap(field(false)))
  expect(screen.queryByTestId('sheet')).toBeNull()
})
