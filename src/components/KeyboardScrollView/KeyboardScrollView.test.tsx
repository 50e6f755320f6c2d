import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, Platform, View } from 'react-native'
import { KeyboardScrollView } from '.'
import { getOffset } from './useFieldInView'

test('on Android a form ends where the keyboard begins, also below a header', async () => {
  jest.spyOn(View.prototype, 'measureInWindow').mockImplementation((onMeasured) => onMeasured(0, 80, 360, 720))
  render(<KeyboardScrollView />)
  fireEvent(screen.root, 'layout')
  const layout = { nativeEvent: { layout: { y: 0, height: 720 } }, persist: () => undefined }
  const page = screen.root.findAll(({ type }) => typeof type === 'string').at(1) ?? screen.root
  await act(async () => fireEvent(page, 'layout', layout))
  await act(async () => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500, height: 300 } }))
  expect(page).toHaveStyle({ paddingBottom: 300 })
})

test('on an iPhone the foot of a form that fills the window stands above the keyboard', () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  render(<KeyboardScrollView testID="page" />)
  act(() => void DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates: { screenY: 362, height: 305 } }))
  expect(screen.getByTestId('page')).toHaveStyle({ paddingBottom: 305 })
  act(() => void DeviceEventEmitter.emit('keyboardWillHide', {}))
  expect(screen.getByTestId('page')).not.toHaveStyle({ paddingBottom: 305 })
})

test.each([
  ['a field in sight stays in its place', { length: 900, field: { y: 100, height: 56 } }, 0],
  ['a field of several lines comes into view whole', { length: 900, field: { y: 250, height: 120 } }, 94],
  ['the button close below a field comes into view, too', { length: 350, field: { y: 180, height: 56 } }, 50],
  ['a page stays where the resident has scrolled to', { offset: 400, length: 900, field: { y: 100, height: 56 } }, 400],
  ['a field higher than the room stays in its place', { offset: 80, length: 900, field: { y: 250, height: 320 } }, 80],
])('above the keyboard %s', (_what, page, offset) => {
  expect(getOffset({ offset: 0, room: 300, ...page })).toBe(offset)
})
