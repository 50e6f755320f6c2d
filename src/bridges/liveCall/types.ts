import type { ReactNode } from 'react'

/** Calls with picture and sound. */
export interface LiveCalls {
  /** The message of a refusal says "permission denied". */
  openMicrophone: () => Promise<MediaStream>
  closeMicrophone: (stream: MediaStream) => void
  connect: (iceServers: RTCIceServer[], events: CallEvents) => CallConnection
  /** `setSpeakerphoneOn` is absent where the phone does it by itself. */
  audioManager: { setSpeakerphoneOn?: (on: boolean) => void }
}

export interface CallEvents {
  /** The offer holds every way on which this side can be reached. */
  onGathered: () => void
  onTrack: (track: MediaStreamTrack, stream: MediaStream) => void
  /** By the other side or the network. */
  onDisconnected: () => void
}

export interface CallConnection {
  send: (stream: MediaStream) => void
  /** Asks for picture and sound. */
  createOffer: () => Promise<RTCSessionDescriptionInit>
  /** Gathering begins with it. */
  setOffer: (offer: RTCSessionDescriptionInit) => Promise<void>
  /** With what has been gathered so far. */
  getOffer: () => string | undefined
  accept: (answer: string) => Promise<void>
  close: () => void
}

/** Shows what the other side sends, as large as the place it stands in. */
export type CallPicture = (props: CallPictureProps) => ReactNode

export interface CallPictureProps {
  stream: MediaStream
  /** For screen readers. */
  label: string
  muted: boolean
}
