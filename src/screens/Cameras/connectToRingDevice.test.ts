import { waitFor } from '@testing-library/react-native'
import { residents, units, type Platform } from '../../../local-platform'
import { resetBridges } from '../../bridges/fakes'
import { createSound, liveCalls } from '../../bridges/liveCall/fake'
import { enterHome } from '../../utils/testHome'
import { connectToRingDevice, COULD_NOT_START, type LiveViewSession } from './connectToRingDevice'

jest.mock('expo-crypto', () => ({ randomUUID: () => '4d7f5a52-90c1-4c0b-9f2e-6a1de3b0c7f4' }))

const START = 'POST /v1/ring/liveview/start'
const END = 'POST /v1/ring/liveview/end'
const { state } = liveCalls

let platform: Platform
let session: Partial<LiveViewSession>

beforeEach(async () => {
  resetBridges()
  platform = await enterHome(residents.ana, units.everything)
  platform.addFault({ on: START, status: 200, body: { sdp: 'answer' } })
  session = {}
  jest.spyOn(console, 'warn').mockImplementation()
})

const connect = () =>
  connectToRingDevice({ iceServers: [], deviceId: 61, onChange: (change) => Object.assign(session, change) })
const count = (on: string) => platform.received({ on }).length

test('a call starts once, with its offer, and ends with the screen', async () => {
  const leave = connect()
  await waitFor(() => expect(session.localStream?.getAudioTracks()).toMatchObject([{ enabled: false }]))
  state.events?.onGathered()
  state.events?.onGathered()
  await waitFor(() => expect(state.accepted).toBe('answer'))
  expect(platform.received({ on: START })).toMatchObject([{ body: { device_id: 61, sdp: 'offer' } }])
  const stream = createSound()
  state.events?.onTrack(stream.getAudioTracks()[0] as MediaStreamTrack, stream)
  expect(session).toMatchObject({ isLoading: false, remoteStream: stream })
  expect(stream.getAudioTracks()).toMatchObject([{ enabled: false }])
  leave()
  await waitFor(() => expect(count(END)).toBe(1))
  expect(state).toMatchObject({ isOpen: false, speakerphone: false })
  expect(session.localStream?.getTracks()).toMatchObject([{ readyState: 'ended' }])
})

test('an address that does not answer holds up the call for five seconds, a question about the microphone for none', async () => {
  let allow: (stream: MediaStream) => void = () => undefined
  state.openMicrophone = () => new Promise((resolve) => (allow = resolve))
  jest.useFakeTimers({ doNotFake: ['nextTick', 'setImmediate', 'queueMicrotask'] })
  const leave = connect()
  await jest.advanceTimersByTimeAsync(60_000)
  expect(session.error).toBeUndefined()
  allow(createSound())
  await jest.advanceTimersByTimeAsync(4900)
  expect(state.accepted).toBeUndefined()
  await jest.advanceTimersByTimeAsync(200)
  jest.useRealTimers()
  await waitFor(() => expect(state.accepted).toBe('answer'))
  leave()
  await waitFor(() => expect(count(END)).toBe(1))
})

test('a microphone that is allowed after the resident has left is switched off', async () => {
  const late = createSound()
  let allow: (stream: MediaStream) => void = () => undefined
  state.openMicrophone = () => new Promise((resolve) => (allow = resolve))
  connect()()
  allow(late)
  await waitFor(() => expect(late.getTracks()).toMatchObject([{ readyState: 'ended' }]))
})

test('a call whose microphone is taken away says that it has failed', async () => {
  const leave = connect()
  await waitFor(() => expect(session.localStream).toBeTruthy())
  session.localStream?.getAudioTracks().forEach((track) => track.onended?.(new Event('ended')))
  expect(session.error).toBeTruthy()
  leave()
})

test.each([
  ['an answer without its own description leaves a session to end', { status: 200, body: {} }, 1],
  ['a refusal leaves none', { status: 429 }, 0],
  ['a lost answer may leave one', { noReply: true }, 1],
  ['so may a gateway that gave up waiting', { status: 504 }, 1],
])('%s', async (_why, fault, ends) => {
  platform.clearFaults()
  platform.addFault({ on: START, ...fault })
  const leave = connect()
  await waitFor(() => expect(session.localStream).toBeTruthy())
  state.events?.onGathered()
  await waitFor(() => expect(session.error).toBe(COULD_NOT_START))
  expect(session.localStream?.getTracks()).toMatchObject([{ readyState: 'ended' }])
  state.events?.onDisconnected()
  expect(session.error).toBe(COULD_NOT_START)
  leave()
  await new Promise((resolve) => setTimeout(resolve, 300))
  expect(count(END)).toBe(ends)
})

test('a complaint of the library on phones ends no call', async () => {
  const { connect: open } = liveCalls
  const accept = jest.fn().mockRejectedValue(new Error("Cannot read property 'receiver' of undefined"))
  jest.spyOn(liveCalls, 'connect').mockImplementationOnce((...call) => ({ ...open(...call), accept }))
  const leave = connect()
  await waitFor(() => expect(session.localStream).toBeTruthy())
  state.events?.onGathered()
  await waitFor(() => expect(console.warn).toHaveBeenCalled())
  expect([state.isOpen, session.error]).toEqual([true, undefined])
  leave()
  await waitFor(() => expect(count(END)).toBe(1))
})
