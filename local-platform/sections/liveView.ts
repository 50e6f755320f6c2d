import type * as Library from '@roamhq/wrtc'
import { createRequire } from 'node:module'
import type { World } from '../world'

export type LiveCall = {
  sessionId: string
  /** The camera, or none for a visitor at the door. */
  deviceId?: number
  /** Whether the resident could be heard in the last two seconds: speech has its pauses. */
  isHeard: () => boolean
  /** What the resident's app has written, oldest first. */
  messages: string[]
  write: (text: string) => void
  /** Breaks off. */
  end: () => void
}

type Size = { width: number; height: number }

const sampleRate = 48_000

/** A light square that walks over a blue wall, as brightness and two colours. */
function drawFrame({ width, height }: Size, moment: number) {
  const data = new Uint8ClampedArray(width * height * 1.5).fill(90, 0, width * height)
  data.fill(150, width * height, width * height * 1.25).fill(110, width * height * 1.25)
  const left = (moment * 4) % (width - 60)
  for (let row = 60; row < 120; row += 1) data.fill(230, row * width + left, row * width + left + 60)
  return { width, height, data }
}

/** Ten milliseconds of a tone. */
const tone = Int16Array.from({ length: sampleRate / 100 }, (_, index) => 4000 * Math.sin((index / 480) * 8 * Math.PI))

type Answer = {
  call: Pick<LiveCall, 'sessionId' | 'deviceId'>
  offer: string
  /** Of the picture. Without it there is nobody to be seen or heard. */
  size?: Size
}

/** Plays the camera or the visitor: answers the offer, sends a moving picture and a tone, and listens. */
export async function answerCall(world: World, { call, offer, size }: Answer) {
  // Large, and most worlds see no call.
  const { MediaStream, RTCPeerConnection, nonstandard } = createRequire(__filename)('@roamhq/wrtc') as typeof Library
  const connection = new RTCPeerConnection()
  const [picture, sound] = [new nonstandard.RTCVideoSource(), new nonstandard.RTCAudioSource()]
  const tracks = [sound.createTrack(), picture.createTrack()]
  const sinks: { stop: () => void }[] = []
  const channels: RTCDataChannel[] = []
  let moment = 0
  let heardAt = 0
  const timers = size
    ? [
        setInterval(() => picture.onFrame(drawFrame(size, (moment += 1)) as never), 80),
        setInterval(() => sound.onData({ samples: tone, sampleRate }), 10),
      ]
    : []
  const live: LiveCall = {
    ...call,
    isHeard: () => Date.now() - heardAt < 2000,
    messages: [],
    write: (text) => channels.forEach((channel) => channel.send(text)),
    // Whatever is left running keeps the process from ending.
    end: () => {
      timers.forEach(clearInterval)
      sinks.forEach((sink) => sink.stop())
      tracks.forEach((track) => track.stop())
      connection.close()
      // The next call may have the same room.
      if (world.liveCalls.get(call.sessionId) === live) world.liveCalls.delete(call.sessionId)
    },
  }
  world.liveCalls.set(call.sessionId, live)

  connection.ontrack = ({ track }) => {
    if (track.kind !== 'audio') return
    const sink = new nonstandard.RTCAudioSink(track)
    sinks.push(sink)
    Object.assign(sink, {
      ondata: ({ samples }: { samples: Int16Array }) => {
        if (samples.some((sample) => Math.abs(sample) > 100)) heardAt = Date.now()
      },
    })
  }
  connection.ondatachannel = ({ channel }) => {
    channels.push(channel)
    channel.onmessage = ({ data }) => live.messages.push(String(data))
    // The resident has hung up.
    channel.onclose = live.end
  }
  try {
    const stream = new MediaStream()
    await connection.setRemoteDescription({ type: 'offer', sdp: offer })
    if (size) tracks.forEach((track) => connection.addTrack(track, stream))
    await connection.setLocalDescription(await connection.createAnswer())
    while (connection.iceGatheringState !== 'complete' && !world.hasEnded) await world.pause(20)
    return { sdp: connection.localDescription?.sdp }
  } catch (error) {
    live.end()
    throw error
  }
}
