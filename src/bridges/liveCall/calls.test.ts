import { NativeModules } from 'react-native'
import type * as library from 'react-native-webrtc'
import { calls } from './calls'

test("a call leaves the list of servers as it is, although phones' library rewrites what it gets", () => {
  class RewritingConnection {
    addEventListener = jest.fn()
    constructor({ iceServers = [] }: RTCConfiguration) {
      for (const server of iceServers) server.urls = [server.urls].flat()
    }
  }
  Object.assign(globalThis, { RTCPeerConnection: RewritingConnection })
  const servers = [{ urls: 'stun:stun.example' }]
  calls.connect(servers, { onGathered: jest.fn(), onTrack: jest.fn(), onDisconnected: jest.fn() })
  expect(servers).toEqual([{ urls: 'stun:stun.example' }])
})

test('a closed microphone is given back to the phone: one that is only stopped, the library on phones keeps', () => {
  const native = { mediaStreamTrackRelease: jest.fn(), mediaStreamRelease: jest.fn() }
  const get = (_: object, call: string) => Reflect.get(native, call) ?? (() => undefined)
  Object.defineProperty(NativeModules, 'WebRTCModule', { value: new Proxy({}, { get }) })
  const { MediaStream } = jest.requireActual<typeof library>('react-native-webrtc')
  const track = { id: 'microphone', kind: 'audio', enabled: true, readyState: 'live', remote: false }
  const stream = Reflect.construct(MediaStream, [{ streamId: 'voice', streamReactTag: 'voice', tracks: [track] }])
  calls.closeMicrophone(stream)
  expect(native.mediaStreamTrackRelease).toHaveBeenCalledWith('microphone')
  expect(native.mediaStreamRelease).toHaveBeenCalledWith('voice')
})
