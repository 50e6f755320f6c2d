import { HeaderHeightContext } from '@react-navigation/elements'
import { act, fireEvent, render, screen } from '@testing-library/react-native'
import { DeviceEventEmitter } from 'react-native'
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
