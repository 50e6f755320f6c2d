import { createElement } from 'react'
import { View } from 'react-native'
import { fakeState } from '../fakes'
import type { CallEvents, CallPicture as Picture, LiveCalls } from './types'

export type { CallConnection, CallEvents } from './types'

const state = fakeState(() => ({
  /** Replaced by tests that keep the resident waiting or refuse. */
  openMicrophone: async () => createSound(),
  events: undefined as CallEvents | undefined,
  offer: 'offer' as string | undefined,
  accepted: undefined as string | undefined,
  isOpen: false,
  speakerphone: false,
}))

/** A stream with one track of sound. */
export function createSound() {
  const track = { kind: 'audio', enabled: true, readyState: 'live', stop: () => (track.readyState = 'ended') }
  return { getTracks: () => [track], getAudioTracks: () => [track] } as unknown as MediaStream
}

export const liveCalls: LiveCalls & { state: typeof state } = {
  state,
  openMicrophone: () => state.openMicrophone(),
  closeMicrophone: (stream) => stream.getTracks().forEach((track) => track.stop()),
  connect: (_iceServers, events) => {
    Object.assign(state, { events, isOpen: true })
    return {
      send: () => undefined,
      createOffer: async () => ({ type: 'offer' }),
      setOffer: async () => undefined,
      getOffer: () => state.offer,
      accept: async (answer) => {
        state.accepted = answer
      },
      close: () => {
        state.isOpen = false
      },
    }
  },
  audioManager: {
    setSpeakerphoneOn: (on) => {
      state.speakerphone = on
    },
  },
}

export const CallPicture: Picture = (props) => createElement(View, { ...props, testID: 'call' } as object)
