import { calls } from '../liveCall/calls'
import type { Room, RoomEvents } from './types'

interface Joining extends Room {
  /** Those to be told at that moment. */
  getEvents: () => RoomEvents
  onStream: (stream: MediaStream) => void
}

/** Joins from a browser. */
export function joinRoom({ roomName, token, serviceUrl, getEvents, onStream }: Joining) {
  const given = new AbortController()
  let microphone: MediaStream | undefined
  let isMicrophoneOn = true
  let participants = 0

  const leave = () => {
    given.abort()
    if (microphone) calls.closeMicrophone(microphone)
    // The other side hears of it at once; a lost connection it would notice much later.
    channel.close()
    connection.close()
  }
  const end = (error?: unknown) => {
    if (given.signal.aborted) return
    const wasConnected = participants > 0
    leave()
    if (wasConnected) getEvents().onDisconnected(error)
    else getEvents().onFailedToConnect(error)
  }

  const connection = calls.connect([], {
    onGathered: () => void enter().catch(end),
    onTrack: (track, stream) => {
      onStream(stream)
      if (track.kind === 'video') getEvents().onPictureChange(true)
    },
    onDisconnected: () => end(new Error('The connection is lost')),
  })
  const channel = connection.openChannel('texts')
  // Sooner than the connection itself tells of its end.
  channel.onclose = () => end(new Error('The room is closed'))

  const enter = async () => {
    const response = await fetch(`${serviceUrl}/video-rooms/${encodeURIComponent(roomName)}`, {
      method: 'POST',
      headers: { 'content-type': 'application/json' },
      body: JSON.stringify({ token, sdp: connection.getOffer() }),
      signal: given.signal,
    })
    if (!response.ok) throw new Error(`The room answers ${response.status}`)
    const answer: { sdp: string; participants: string[] } = await response.json()
    const { length } = answer.participants
    channel.onopen = () => {
      participants = length
      getEvents().onConnected(participants)
    }
    channel.onmessage = ({ data }) => {
      if (data === 'left') getEvents().onParticipantLeft()
    }
    await connection.accept(answer.sdp)
  }

  /** Holds also for a microphone that the browser has yet to open. */
  const setMicrophone = (on: boolean) => {
    isMicrophoneOn = on
    microphone?.getAudioTracks().forEach((track) => (track.enabled = on))
  }

  const answered = calls.openMicrophone()
  const start = async () => {
    microphone = await answered
    if (given.signal.aborted) return leave()
    setMicrophone(isMicrophoneOn)
    connection.send(microphone)
    return connection.setOffer(await connection.createOffer())
  }
  start().catch(end)

  return {
    answered,
    leave,
    setMicrophone,
    sendText: (text: string) => channel.send(text),
  }
}
