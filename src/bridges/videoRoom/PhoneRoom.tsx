import { cloneElement, isValidElement, useImperativeHandle, useRef, useState } from 'react'
import { Platform, View } from 'react-native'
import { TwilioVideo, TwilioVideoParticipantView, type TrackEventCbArgs } from 'react-native-twilio-video-webrtc'
import { permissions } from '../permissions'
import type { VideoRoom as RoomView } from './types'

/** Joins by the service's own library. */
export const VideoRoom: RoomView = ({ ref, label, ...events }) => {
  const client = useRef<Client>(null)
  const [picture, setPicture] = useState<TrackEventCbArgs>()
  const isMicrophoneOn = useRef(true)
  const speaker = useRef({ isOn: true, participantSid: undefined as string | undefined })

  const showPicture = (shown?: TrackEventCbArgs) => {
    setPicture(shown)
    events.onPictureChange(Boolean(shown))
  }
  const playSound = () => {
    const { isOn: enabled, participantSid } = speaker.current
    if (participantSid) client.current?.setRemoteAudioPlayback({ participantSid, enabled })
  }

  useImperativeHandle(ref, () => ({
    connect: async ({ roomName, token }) => {
      if (!(await mayListen())) return events.onFailedToConnect(new Error('permission denied'))
      client.current?.connect({ roomName, accessToken: token, enableVideo: false })
      // Only now there is a microphone that could have been switched off.
      void client.current?.setLocalAudioEnabled(isMicrophoneOn.current)
    },
    disconnect: () => client.current?.disconnect(),
    setMicrophone: async (on) => {
      isMicrophoneOn.current = on
      return client.current?.setLocalAudioEnabled(on) ?? false
    },
    setSpeaker: async (on) => {
      speaker.current.isOn = on
      playSound()
      return on
    },
    sendText: (text) => client.current?.sendString(text),
  }))

  return (
    <>
      <Client
        ref={client}
        autoInitializeCamera={false}
        onRoomDidConnect={({ participants }) => events.onConnected(participants.length)}
        onRoomDidFailToConnect={({ error }) => events.onFailedToConnect(error)}
        onRoomDidDisconnect={({ error }) => events.onDisconnected(error)}
        onRoomParticipantDidDisconnect={events.onParticipantLeft}
        onParticipantAddedVideoTrack={showPicture}
        onParticipantRemovedVideoTrack={() => showPicture()}
        onParticipantAddedAudioTrack={({ participant }) => {
          speaker.current.participantSid = participant.sid
          playSound()
        }}
        onParticipantRemovedAudioTrack={() => {
          speaker.current.participantSid = undefined
        }}
      />
      {picture && (
        // The library's view has no name for screen readers.
        <View accessible role="img" aria-label={label} style={{ height: '100%', width: '100%' }}>
          <TwilioVideoParticipantView
            key={picture.track.trackSid}
            trackIdentifier={{ participantSid: picture.participant.sid, videoTrackSid: picture.track.trackSid }}
            // Android's view has trouble with the full width.
            style={{ height: '100%', width: Platform.OS === 'android' ? '99%' : '100%' }}
          />
        </View>
      )}
    </>
  )
}

/** What the library's types leave out. Only by participant can an iPhone silence a room. */
interface Client extends TwilioVideo {
  refs: object
  setRemoteAudioPlayback: (playback: { participantSid: string; enabled: boolean }) => void
}

class Client extends TwilioVideo {
  // The library gives its view on Android a name in place of a ref, which React no longer takes. Without that this can go.
  render() {
    const view: unknown = super.render()
    if (Platform.OS !== 'android' || !isValidElement<{ ref: unknown }>(view)) return view as never
    return cloneElement(view, { ref: (videoView: unknown) => void Object.assign(this.refs, { videoView }) })
  }

  // By itself the library would go on sending sound.
  componentWillUnmount() {
    this.disconnect()
    super.componentWillUnmount?.()
  }
}

/** An iPhone asks by itself. */
const mayListen = async () =>
  Platform.OS === 'ios' || (await permissions.request('android.permission.RECORD_AUDIO')) === 'granted'
