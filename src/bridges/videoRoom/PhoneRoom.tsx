import { TwilioVideoParticipantView, type TrackEventCbArgs } from '@twilio/video-react-native-sdk'
import { useState } from 'react'
import { Platform, View } from 'react-native'
import { joinByLibrary } from './joinByLibrary'
import type { VideoRoom as RoomView } from './types'
import { useRoomCall } from './useRoomCall'

export const VideoRoom: RoomView = ({ ref, label, ...events }) => {
  const [picture, setPicture] = useState<TrackEventCbArgs>()
  useRoomCall({
    ref,
    events,
    join: (room, getEvents) => joinByLibrary({ ...room, getEvents, onPicture: setPicture }),
  })
  return (
    picture && (
      // The library's view has no name for screen readers.
      <View
        accessible
        role="img"
        aria-label={label}
        accessibilityIgnoresInvertColors
        style={{ height: '100%', width: '100%' }}
      >
        <TwilioVideoParticipantView
          key={picture.track.trackSid}
          trackIdentifier={{ participantSid: picture.participant.sid, videoTrackSid: picture.track.trackSid }}
          // Android's view has trouble with the full width.
          style={{ height: '100%', width: Platform.OS === 'android' ? '99%' : '100%' }}
        />
      </View>
    )
  )
}
