import { useEffect, useImperativeHandle, useRef, useState } from 'react'
import { StreamPlayer } from '../liveCall/StreamPlayer'
import { joinRoom } from './joinRoom'
import type { RoomEvents, VideoRoom as View } from './types'

export type { RoomCall } from './types'

export const VideoRoom: View = ({ ref, label, ...events }) => {
  const call = useRef<ReturnType<typeof joinRoom>>(undefined)
  const [stream, setStream] = useState<MediaStream>()
  const [speakerOn, setSpeakerOn] = useState(true)
  const latestEvents = useRef<RoomEvents>(events)
  useEffect(() => {
    latestEvents.current = events
  })
  useEffect(() => () => call.current?.leave(), [])
  useImperativeHandle(ref, () => ({
    connect: (room) => {
      call.current = joinRoom({ ...room, getEvents: () => latestEvents.current, onStream: setStream })
    },
    disconnect: () => call.current?.leave(),
    setMicrophone: async (on) => {
      call.current?.setMicrophone(on)
      return on
    },
    setSpeaker: async (on) => {
      setSpeakerOn(on)
      return on
    },
    sendText: (text) => call.current?.sendText(text),
  }))
  return stream && <StreamPlayer stream={stream} label={label} muted={!speakerOn} objectFit="cover" />
}
