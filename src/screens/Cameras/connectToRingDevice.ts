import { randomUUID } from 'expo-crypto'
import { liveCalls } from '../../bridges/liveCall'
import { statusOf } from '../../utils/http'
import { endLiveViewSession, initiateLiveViewSession, type IceServer } from '../../utils/ring'

/** What a live view has come to. */
export interface LiveViewSession {
  /** Until the first picture or sound has come. */
  isLoading: boolean
  /** The first failure; those after it only follow from it. */
  error: string | null
  remoteStream: MediaStream | null
  /** The resident's microphone. */
  localStream: MediaStream | null
  /** There is a connection, with or without a picture. */
  readyToReceiveUserInput: boolean
}

interface Call {
  iceServers: IceServer[]
  deviceId: number
  onChange: (change: Partial<LiveViewSession>) => void
}

/** Milliseconds. An address that doesn't answer would hold up the gathering much longer. */
const GATHERING = 5000

/** From the library on phones, while it applies an answer that it has understood. */
const HARMLESS = "Cannot read property 'receiver' of undefined"

export const COULD_NOT_START = 'Could not start live view, please try again.'

/** Calls a camera. Camera and resident are both silent at first. What it returns ends the call, however far it has come. */
export function connectToRingDevice({ iceServers, deviceId, onChange }: Call) {
  const sessionId = randomUUID()
  let isActive = true
  let hasFailed = false
  let timer: ReturnType<typeof setTimeout> | undefined
  let microphone: MediaStream | undefined
  /** Whether the platform holds a session, undefined before it was asked for one. */
  let opened: Promise<boolean> | undefined

  const fail = (error: string) => {
    if (!isActive || hasFailed) return
    hasFailed = true
    // The screen can be below another one and stay for long.
    if (microphone) liveCalls.closeMicrophone(microphone)
    onChange({ error })
  }

  const connection = liveCalls.connect(iceServers, {
    onGathered: () => void start(),
    onTrack: (track, stream) => {
      if (!isActive) return
      // A second track of sound does as the first one does.
      if (track.kind === 'audio')
        track.enabled = stream.getAudioTracks().some((other) => other !== track && other.enabled)
      onChange({ isLoading: false, remoteStream: stream })
    },
    onDisconnected: () => {
      connection.close()
      fail('Call was disconnected, please try again')
    },
  })
  onChange({ isLoading: true, remoteStream: null, localStream: null, readyToReceiveUserInput: true })

  const prepare = async () => {
    const stream = await liveCalls.openMicrophone()
    if (!isActive) return liveCalls.closeMicrophone(stream)
    microphone = stream
    stream.getAudioTracks().forEach((track) => {
      track.enabled = false
      // By the system, as when the permission is taken back: nobody would hear the resident any more.
      track.onended = () => fail('The microphone was taken away')
    })
    connection.send(stream)
    onChange({ localStream: stream })
    const offer = await connection.createOffer()
    if (!isActive) return undefined
    await connection.setOffer(offer)
    if (isActive) timer = setTimeout(() => void start(), GATHERING)
    return undefined
  }

  const start = async () => {
    if (!isActive || opened) return
    const sdp = connection.getOffer()
    const request = sdp
      ? initiateLiveViewSession({ sessionId, deviceId, sdp })
      : Promise.reject(new Error('There is no offer to send'))
    opened = request.then(
      () => true,
      // The camera may be sending all the same when only the answer got lost, be it on the way or behind a gateway.
      (error) => Boolean(sdp) && (statusOf(error) ?? 500) >= 500,
    )
    try {
      const answer = await request
      if (!isActive) return
      await connection.accept(answer.sdp)
    } catch (error) {
      if (!isActive) return
      console.warn('Error starting live view session', error)
      if (error instanceof Error && error.message === HARMLESS) return
      connection.close()
      fail(COULD_NOT_START)
    }
  }

  prepare().catch((error: Error) => {
    if (!isActive) return
    console.warn('Error while creating local RTC offer for LiveView', error)
    fail(error.message)
  })
  liveCalls.audioManager.setSpeakerphoneOn?.(true)

  return () => {
    isActive = false
    liveCalls.audioManager.setSpeakerphoneOn?.(false)
    clearTimeout(timer)
    if (microphone) liveCalls.closeMicrophone(microphone)
    connection.close()
    // Also when the platform answers only after the resident has left.
    void opened?.then((isOpen) => (isOpen ? end(sessionId) : undefined))
  }
}

const end = (sessionId: string) =>
  endLiveViewSession({ sessionId }).catch((error) =>
    console.error(
      `Failed to end live view session. If you are an engineer, please send an api request to /api/v1/ring/liveview/end with sessionId ${sessionId}`,
      error,
    ),
  )
