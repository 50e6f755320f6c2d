import { record } from '../standIn'
import { calls } from './calls'
import { StreamPlayer } from './StreamPlayer'
import type { CallPicture as Picture, LiveCalls } from './types'

export type { CallConnection, CallEvents } from './types'

export const liveCalls: LiveCalls = {
  ...calls,
  audioManager: { setSpeakerphoneOn: (on) => record('audio.setSpeakerphoneOn', on) },
}

export const CallPicture: Picture = (props) => <StreamPlayer {...props} objectFit="contain" />
