import { useImperativeHandle } from 'react'
import { fakeState } from '../fakes'
import type { Room, RoomEvents, VideoRoom as View } from './types'

export type { RoomCall } from './types'

export const state = fakeState(() => ({
  /** Raised by tests, which play the room. */
  events: undefined as RoomEvents | undefined,
  room: undefined as Room | undefined,
  /** Replaced by tests that let the resident think about the microphone. */
  answered: Promise.resolve(),
  isConnected: false,
  isMicrophoneOn: true,
  texts: [] as string[],
}))

export const VideoRoom: View = ({ ref, label: _, ...events }) => {
  useImperativeHandle(ref, () => ({
    connect: async (room) => {
      Object.assign(state, { events, room, isConnected: true })
      await state.answered
    },
    disconnect: () => void Object.assign(state, { isConnected: false }),
    setMicrophone: async (on) => (state.isMicrophoneOn = on),
    setSpeaker: async (on) => on,
    sendText: (text) => void state.texts.push(text),
  }))
  return null
}
