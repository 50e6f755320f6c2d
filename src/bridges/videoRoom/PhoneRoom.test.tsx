import { act, render, screen } from '@testing-library/react-native'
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

test('on Android the library reaches its own view; no sound goes out of a muted microphone or once the view is gone', async () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  const send = jest.spyOn(UIManager, 'dispatchViewManagerCommand').mockImplementation()
  const ref = createRef<RoomCall>()
  const { unmount } = render(<VideoRoom ref={ref} label="Visitor" {...events} />)
  await act(async () => {
    ref.current?.connect({ roomName: 'door', token: 'key', serviceUrl: '' })
    void ref.current?.setMicrophone(false)
  })
  const [connect, disconnect, setSound, release] = [1, 2, 5, 10]
  expect(send.mock.lastCall?.slice(1)).toEqual([setSound, [false]])
  unmount()
  expect(send.mock.calls.map(([, command]) => command)).toEqual([setSound, connect, setSound, disconnect, release])
})

test('a screen reader is told of the visitor in the picture', () => {
  render(<VideoRoom ref={createRef()} label="Visitor" {...events} />)
  const [client] = screen.UNSAFE_root.findAll(({ props }) => props.onParticipantAddedVideoTrack)
  void act(() => client?.props.onParticipantAddedVideoTrack({ participant: { sid: 'PA' }, track: { trackSid: 'MT' } }))
  screen.getByRole('img', { name: 'Visitor' })
})
