import { act, render, screen } from '@testing-library/react-native'
import { getDefaultStore, useAtomValue } from 'jotai'
import { createRef } from 'react'
import { Platform, UIManager, View } from 'react-native'
import { request } from 'react-native-permissions'
import { openRoomAtom } from '../../app/store/atoms/openRoom'
import { VideoRoom } from './PhoneRoom'
import type { RoomCall, RoomEvents } from './types'

jest.mock('react-native-permissions', () => ({ request: jest.fn(async () => 'granted') }))

const [CONNECT, DISCONNECT, SET_SOUND, SEND, RELEASE] = [1, 2, 5, 12, 10]
const call = { roomName: 'door', token: 'key', serviceUrl: '' }
let send: jest.SpyInstance
const getCommands = () => send.mock.calls.map(([, command]) => command)

beforeEach(() => {
  jest.replaceProperty(Platform, 'OS', 'android')
  jest.useFakeTimers()
  send = jest.spyOn(UIManager, 'dispatchViewManagerCommand').mockImplementation()
  getDefaultStore().set(openRoomAtom, null)
})
afterEach(() => jest.restoreAllMocks())

const events = {
  onConnected: jest.fn(),
  onFailedToConnect: jest.fn(),
  onDisconnected: jest.fn(),
  onPictureChange: jest.fn(),
  onParticipantLeft: jest.fn(),
  onLineChange: jest.fn(),
} satisfies RoomEvents

const OpenRoom = () => useAtomValue(openRoomAtom)

/** The screens of one or several calls, by name, and what the app draws beside them. */
function open(...names: string[]) {
  const refs = new Map(names.map((name) => [name, createRef<RoomCall>()]))
  const draw = (shown: string[]) => (
    <View>
      {shown.map((name) => (
        <VideoRoom key={name} ref={refs.get(name) ?? null} label="Visitor" {...events} />
      ))}
      <OpenRoom />
    </View>
  )
  const { rerender } = render(draw(names))
  return {
    get: (name: string) => refs.get(name)?.current as RoomCall,
    close: (name: string) => rerender(draw(names.filter((other) => other !== name))),
  }
}
/** The library tells of something, as Android's view does. */
const raise = (event: string, news: object = {}) =>
  act(async () => screen.UNSAFE_root.findAll(({ props }) => props[event])[0]?.props[event](news))

test('no sound goes out of a muted microphone, outside a call or once the screen has gone, which the room outlives until it has closed', async () => {
  const { get, close } = open('first')
  await act(async () => {
    void get('first').connect(call)
    void get('first').setMicrophone(false)
  })
  expect(send.mock.lastCall?.slice(1)).toEqual([SET_SOUND, [false]])
  close('first')
  expect(getCommands()).toEqual([CONNECT, SET_SOUND, DISCONNECT])
  await raise('onRoomDidDisconnect')
  expect(getCommands()).toEqual([CONNECT, SET_SOUND, DISCONNECT, RELEASE])
  expect(events.onDisconnected).not.toHaveBeenCalled()
})

test('a call that the library refuses has failed; one hung up while the phone still asks for the microphone never begins', async () => {
  send.mockImplementation((_view, command) => {
    if (command === CONNECT) throw new Error('no such call')
  })
  const { get } = open('first')
  await act(() => get('first').connect(call))
  expect(events.onFailedToConnect).toHaveBeenCalledWith(new Error('no such call'))

  send.mockClear()
  await act(async () => {
    void get('first').connect(call)
    get('first').disconnect()
  })
  expect(send).not.toHaveBeenCalled()
})

test.each([
  ['says that it has closed, however long that takes', 19_000, () => raise('onRoomDidDisconnect')],
  ['has said nothing for too long', 0, () => act(() => jest.advanceTimersByTimeAsync(20_000))],
])('a second call begins once the room of the first %s', async (_how, takes, closes) => {
  const { get, close } = open('first', 'second')
  await act(() => get('first').connect(call))
  close('first')
  send.mockClear()
  await act(() => get('second').connect(call))
  await act(() => jest.advanceTimersByTimeAsync(takes))
  expect(getCommands()).toEqual([])
  await closes()
  expect(getCommands()).toEqual([RELEASE, CONNECT, SET_SOUND])
})

test('on an iPhone, too, the microphone is asked for before the room is joined, which happens also without it', async () => {
  let answer: (status: 'blocked') => void = () => undefined
  jest.mocked(request).mockReturnValueOnce(new Promise((resolve) => (answer = resolve)))
  jest.replaceProperty(Platform, 'OS', 'ios')
  const { get } = open('first')
  const onAnswered = jest.fn()
  await act(async () => void get('first').connect(call).then(onAnswered))
  expect(onAnswered).not.toHaveBeenCalled()
  expect(getDefaultStore().get(openRoomAtom)).toBeNull()
  await act(async () => answer('blocked'))
  expect(onAnswered).toHaveBeenCalled()
  expect(getDefaultStore().get(openRoomAtom)).not.toBeNull()
})

test('a broken line is told of, and that it is back', async () => {
  const { get } = open('first')
  await act(() => get('first').connect(call))
  await raise('onRoomIsReconnecting')
  await raise('onRoomDidReconnect')
  expect(events.onLineChange.mock.calls).toEqual([[false], [true]])
  get('first').sendText('open')
  expect(send.mock.lastCall?.slice(1)).toEqual([SEND, ['open']])
})

test('a screen reader is told of the visitor in the picture', async () => {
  const { get } = open('first')
  await act(() => get('first').connect(call))
  await raise('onParticipantAddedVideoTrack', { participant: { sid: 'PA' }, track: { trackSid: 'MT' } })
  screen.getByRole('img', { name: 'Visitor' })
})
