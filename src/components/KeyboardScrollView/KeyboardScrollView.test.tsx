import { HeaderHeightContext } from '@react-navigation/elements'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter, Platform } from 'react-native'
import { KeyboardScrollView } from '.'

test('on Android a form ends where the keyboard begins, also below a header', async () => {
  render(
    <HeaderHeightContext value={80}>
      <KeyboardScrollView />
    </HeaderHeightContext>,
  )
  const layout = { nativeEvent: { layout: { y: 0, height: 720 } }, persist: () => undefined }
  await act(async () => fireEvent(screen.root, 'layout', layout))
  await act(async () => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { screenY: 500, height: 300 } }))
  expect(screen.root).toHaveStyle({ paddingBottom: 300 })
})

test('on an iPhone the foot of a form that fills the window stands above the keyboard', () => {
  jest.replaceProperty(Platform, 'OS', 'ios')
  render(<KeyboardScrollView testID="page" />)
  act(() => void DeviceEventEmitter.emit('keyboardWillShow', { endCoordinates: { screenY: 362, height: 305 } }))
  expect(screen.getByTestId('page')).toHaveStyle({ paddingBottom: 305 })
  act(() => void DeviceEventEmitter.emit('keyboardWillHide', {}))
  expect(screen.getByTestId('page')).not.toHaveStyle({ paddingBottom: 305 })
})
