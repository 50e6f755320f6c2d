import { act, render, screen } from '@testing-library/react-native'
import { createRef } from 'react'
import { Platform, UIManager, View } from 'react-native'
import { VideoRoom } from './PhoneRoom'
import type { RoomCall, RoomEvents } from './types'

jest.mock('react-native-permissions', () => ({ request: async () => 'granted' }))

// Each test begins long after the last one's call.
let now = Date.now()
beforeEach(() => {
  now += 60_000
  jest.useFakeTimers({ now })
})
afterEach(() => jest.useRealTimers())

const events: RoomEvents = {
  onConnected: jest.fn(),
  onFailedToConnect: jest.fn(),
  onDisconnected: jest.fn(),
  onPictureChange: jest.fn(),
  onParticipantLeft: jest.fn(),
}

test('on Android the library reaches its own view; no sound goes out of a muted microphone, outside a call or once the view is gone', async () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  const send = jest.spyOn(UIManager, 'dispatchViewManagerCommand').mockImplementation()
  const ref = createRef<RoomCall>()
  const { unmount } = render(<VideoRoom ref={ref} label="Visitor" {...events} />)
  await act(async () => {
    void ref.current?.setMicrophone(false)
    ref.current?.connect({ roomName: 'door', token: 'key', serviceUrl: '' })
  })
  const [connect, disconnect, setSound, release] = [1, 2, 5, 10]
  expect(send.mock.lastCall?.slice(1)).toEqual([setSound, [false]])
  unmount()
  expect(send.mock.calls.map(([, command]) => command)).toEqual([connect, setSound, disconnect, release])
})

test('a call that the library refuses has failed; one hung up while the phone still asks for the microphone never begins', async () => {
  jest.replaceProperty(Platform, 'OS', 'android')
  const send = jest.spyOn(UIManager, 'dispatchViewManagerCommand').mockImplementation(() => {
    throw new Error('no such call')
  })
  const ref = createRef<RoomCall>()
  render(<VideoRoom ref={ref} label="Visitor" {...events} />)
  const call = { roomName: 'door', token: 'key', serviceUrl: '' }
  await act(async () => ref.current?.connect(call))
  expect(events.onFailedToConnect).toHaveBeenCalledWith(new Error('no such call'))

  send.mockReset()
  await act(async () => {
    ref.current?.connect(call)
    ref.current?.disconnect()
  })
  expect(send).toHaveBeenCalledTimes(1)
})

test('a second call begins once the room of the first has closed, whose end it outlives', async () => {
  const send = jest.spyOn(UIManager, 'dispatchViewManagerCommand').mockImplementation()
  const ref = createRef<RoomCall>()
  const draw = (key: string) => (
    <View>
      <VideoRoom key={key} ref={ref} label="Visitor" {...events} />
    </View>
  )
  render(draw('first')).rerender(draw('second'))
  send.mockClear()
  await act(async () => {
    ref.current?.connect({ roomName: 'door', token: 'key', serviceUrl: '' })
  })
  const [client] = screen.UNSAFE_root.findAll(({ props }) => props.onRoomDidDisconnect)
  client?.props.onRoomDidDisconnect({})
  client?.props.onRoomParticipantDidDisconnect({})
  expect(events.onDisconnected).not.toHaveBeenCalled()
  expect(events.onParticipantLeft).not.toHaveBeenCalled()
  expect(send).not.toHaveBeenCalled()
  await act(() => jest.advanceTimersByTimeAsync(1000))
  expect(send.mock.calls.map(([, command]) => command)).toContain(1)
})

test('a screen reader is told of the visitor in the picture', () => {
  render(<VideoRoom ref={createRef()} label="Visitor" {...events} />)
  const [client] = screen.UNSAFE_root.findAll(({ props }) => props.onParticipantAddedVideoTrack)
  void act(() => client?.props.onParticipantAddedVideoTrack({ participant: { sid: 'PA' }, track: { trackSid: 'MT' } }))
  screen.getByRole('img', { name: 'Visitor' })
})
