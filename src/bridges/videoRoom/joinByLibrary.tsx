import { TwilioVideo, type TrackEventCbArgs } from '@twilio/video-react-native-sdk'
import { getDefaultStore } from 'jotai'
import { Platform } from 'react-native'
import { openRoomAtom } from '../../app/store/atoms/openRoom'
import { microphonePermission, permissions } from '../permissions'
import type { Room, RoomEvents } from './types'

interface Joining extends Room {
  /** Those to be told at that moment. */
  getEvents: () => RoomEvents
  onPicture: (picture?: TrackEventCbArgs) => void
}

/** Milliseconds after which a room that was left counts as closed, whatever it says. */
const CLOSING = 20_000

const store = getDefaultStore()
/** Each room has a view of its own. */
let rooms = 0

/**
 * Joins on a phone, by the service's own library. That knows one room, and would end a new call with the one before, so
 * the call waits until that has closed.
 */
export function joinByLibrary({ roomName, token, getEvents, onPicture }: Joining) {
  let call: 'wanted' | 'on' | 'over' = 'wanted'
  const isWanted = () => call === 'wanted'
  let client: Client | null = null
  // Outside a call the library's switch opens the microphone in place of muting it: there the choice is only remembered.
  let isMicrophoneOn = true
  let isSpeakerOn = true
  let participantSid: string | undefined

  const playSound = () => {
    if (participantSid) client?.setRemoteAudioPlayback({ participantSid, enabled: isSpeakerOn })
  }
  const release = () => {
    if (store.get(openRoomAtom) === view) store.set(openRoomAtom, null)
  }
  const leave = () => {
    if (call === 'on') {
      client?.disconnect()
      setTimeout(release, CLOSING)
    }
    call = 'over'
  }
  const tell = (news: (events: RoomEvents) => void) => {
    if (call === 'on') news(getEvents())
  }
  const end = (news: (events: RoomEvents) => void) => {
    tell(news)
    // An Android phone would keep the microphone open.
    leave()
    release()
  }
  const showPicture = (picture?: TrackEventCbArgs) =>
    tell(({ onPictureChange }) => {
      onPicture(picture)
      onPictureChange(Boolean(picture))
    })

  const join = (mounted: Client | null) => {
    if (!mounted) return
    if (!isWanted()) return release()
    client = mounted
    call = 'on'
    try {
      // Without a data track "open" never reaches the door, and nobody is told.
      mounted.connect({ roomName, accessToken: token, enableVideo: false, enableDataTrack: true })
      void mounted.setLocalAudioEnabled(isMicrophoneOn)
    } catch (error) {
      call = 'over'
      release()
      getEvents().onFailedToConnect(error)
    }
  }
  const view = (
    <TwilioVideo
      key={++rooms}
      ref={join}
      style={{ position: 'absolute' }}
      autoInitializeCamera={false}
      onRoomDidConnect={({ participants }) => tell(({ onConnected }) => onConnected(participants.length))}
      onRoomDidFailToConnect={({ error }) => end(({ onFailedToConnect }) => onFailedToConnect(error))}
      onRoomDidDisconnect={({ error }) => end(({ onDisconnected }) => onDisconnected(error))}
      onRoomIsReconnecting={() => tell(({ onLineChange }) => onLineChange(false))}
      onRoomDidReconnect={() => tell(({ onLineChange }) => onLineChange(true))}
      onRoomParticipantDidDisconnect={() => tell(({ onParticipantLeft }) => onParticipantLeft())}
      onParticipantAddedVideoTrack={showPicture}
      onParticipantRemovedVideoTrack={() => showPicture()}
      onParticipantAddedAudioTrack={({ participant }) => {
        participantSid = participant.sid
        playSound()
      }}
      onParticipantRemovedAudioTrack={() => {
        participantSid = undefined
      }}
    />
  )

  const answered = mayListen()
  const enter = async () => {
    const isAllowed = await answered
    if (!isWanted()) return
    if (!isAllowed) return getEvents().onFailedToConnect(new Error('permission denied'))
    while (isWanted() && store.get(openRoomAtom)) await roomChanges()
    if (isWanted()) store.set(openRoomAtom, view)
  }
  enter().catch((error) => getEvents().onFailedToConnect(error))

  return {
    answered,
    leave,
    setMicrophone: (on: boolean) => {
      isMicrophoneOn = on
      if (call === 'on') void client?.setLocalAudioEnabled(on)
    },
    setSpeaker: (on: boolean) => {
      isSpeakerOn = on
      playSound()
    },
    sendText: (text: string) => client?.sendString(text),
  }
}

/** What the library's types leave out. Only by participant can an iPhone silence a room. */
interface Client extends TwilioVideo {
  setRemoteAudioPlayback: (playback: { participantSid: string; enabled: boolean }) => void
}

/** An iPhone lets the call come about without the microphone. */
const mayListen = async () => (await permissions.request(microphonePermission)) === 'granted' || Platform.OS === 'ios'

const roomChanges = () =>
  new Promise<void>((resolve) => {
    const stop = store.sub(openRoomAtom, () => {
      stop()
      resolve()
    })
  })
