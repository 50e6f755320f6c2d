import { useEffect, useRef } from 'react'
import { record } from '../standIn'
import { calls } from './calls'
import type { CallPicture as Picture, LiveCalls } from './types'

export type { CallConnection, CallEvents } from './types'

export const liveCalls: LiveCalls = {
  ...calls,
  audioManager: { setSpeakerphoneOn: (on) => record('audio.setSpeakerphoneOn', on) },
}

export const CallPicture: Picture = ({ stream, label, muted }) => {
  const ref = useRef<HTMLVideoElement>(null)
  useEffect(() => {
    if (ref.current) ref.current.srcObject = stream
  }, [stream])
  return (
    <video
      ref={ref}
      aria-label={label}
      autoPlay
      playsInline
      muted={muted}
      style={{ width: '100%', height: '100%', objectFit: 'contain' }}
    />
  )
}
