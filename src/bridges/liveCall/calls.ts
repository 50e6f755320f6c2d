import type { CallEvents, LiveCalls } from './types'

/** By the browsers' own interface, which phones get from a library. */
export const calls = {
  openMicrophone: async () => {
    try {
      return await navigator.mediaDevices.getUserMedia({ audio: true, video: false })
    } catch (error) {
      // Each browser has words of its own.
      throw error instanceof Error && error.name === 'NotAllowedError' ? new Error('permission denied') : error
    }
  },

  /** On phones a stopped microphone is only muted: the library keeps it until its stream is released. */
  closeMicrophone: (stream: MediaStream & { release?: () => void }) => {
    stream.getTracks().forEach((track) => track.stop())
    stream.release?.()
  },

  connect: (iceServers: RTCIceServer[], { onGathered, onTrack, onDisconnected }: CallEvents) => {
    const connection = new RTCPeerConnection({
      // Phones' library rewrites them: read again, the same list would look like another one and begin the call anew.
      iceServers: iceServers.map((server) => ({ ...server })),
      iceTransportPolicy: 'all',
      iceCandidatePoolSize: 0,
      bundlePolicy: 'max-compat',
    })
    connection.addEventListener('icegatheringstatechange', () => {
      if (connection.iceGatheringState === 'complete') onGathered()
    })
    connection.addEventListener('track', ({ track, streams: [stream] }) => stream && onTrack(track, stream))
    connection.addEventListener('connectionstatechange', () => {
      if (['disconnected', 'failed', 'closed'].includes(connection.connectionState)) onDisconnected()
    })
    return {
      send: (stream) => stream.getTracks().forEach((track) => connection.addTrack(track, stream)),
      createOffer: () => connection.createOffer({ offerToReceiveAudio: true, offerToReceiveVideo: true }),
      setOffer: (offer) => connection.setLocalDescription(offer),
      getOffer: () => connection.localDescription?.sdp,
      accept: (sdp) => connection.setRemoteDescription({ type: 'answer', sdp }),
      close: () => connection.close(),
      /** For texts beside picture and sound. */
      openChannel: (name: string) => connection.createDataChannel(name),
    }
  },
} satisfies Pick<LiveCalls, 'openMicrophone' | 'closeMicrophone' | 'connect'>
