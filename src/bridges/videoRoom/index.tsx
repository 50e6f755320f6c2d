import { useState } from 'react'
import { StreamPlayer } from '../liveCall/StreamPlayer'
import { joinRoom } from './joinRoom'
import type { VideoRoom as View } from './types'
import { useRoomCall } from './useRoomCall'

export type { RoomCall } from './types'

export const VideoRoom: View = ({ ref, label, ...events }) => {
  const [stream, setStream] = useState<MediaStream>()
  const [speakerOn, setSpeakerOn] = useState(true)
  useRoomCall({
    ref,
    events,
    join: (room, getEvents) => ({
      ...joinRoom({ ...room, getEvents, onStream: setStream }),
      setSpeaker: setSpeakerOn,
    }),
  })
  return stream && <StreamPlayer stream={stream} label={label} muted={!speakerOn} objectFit="cover" />
}
