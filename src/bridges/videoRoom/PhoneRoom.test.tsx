import { act, render } from '@testing-library/react-native'
import { createRef } from 'react'
import { Platform, UIManager } from 'react-native'
import { VideoRoom } from './PhoneRoom'
import type { RoomCall, RoomEvents } from './types'

jest.mock('react-native-permissions', () => ({ request: async () => 'granted' }))

const events: RoomEvents = {
  onConnected: jest.fn(),
  onFailedToConnect: jest.fn(),
  onDisconnected: jest.fn(),
  onPictureChange: jest.fn(),
  onParticipantLeft: jest.fn(),
}

test('on Android the library reaches its own view, and no sound goes out once that is gone', async () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  const send = jest.spyOn(UIManager, 'dispatchViewManagerCommand').mockImplementation()
  const ref = createRef<RoomCall>()
  const { unmount } = render(<VideoRoom ref={ref} label="Visitor" {...events} />)
  await act(async () => ref.current?.connect({ roomName: 'door', token: 'key', serviceUrl: '' }))
  unmount()
  const [connect, disconnect, release] = [1, 2, 10]
  expect(send.mock.calls.map(([, command]) => command)).toEqual([connect, disconnect, release])
})
