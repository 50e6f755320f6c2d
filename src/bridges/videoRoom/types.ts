import type { ReactNode, Ref } from 'react'

/**
 * A room of an outside service, where the panel at the building's door waits for the resident, who takes part with sound
 * alone. The view fills its place with what the visitor's camera sees, and the call ends with it.
 */
export type VideoRoom = (props: VideoRoomProps) => ReactNode

export interface VideoRoomProps extends RoomEvents {
  ref: Ref<RoomCall>
  /** For screen readers. */
  label: string
}

export interface RoomCall {
  /** Asks for the microphone, and settles with the resident's answer. */
  connect: (room: Room) => Promise<void>
  disconnect: () => void
  /** Both answer what holds from then on. */
  setMicrophone: (on: boolean) => Promise<boolean>
  setSpeaker: (on: boolean) => Promise<boolean>
  /** To everybody in the room. */
  sendText: (text: string) => void
}

export interface Room {
  roomName: string
  token: string
  /** Where browsers reach the service; phones know it. */
  serviceUrl: string
}

export interface RoomEvents {
  /** With the number of those in the room, the resident among them. */
  onConnected: (participants: number) => void
  /** The message for a refused microphone says "permission denied". */
  onFailedToConnect: (error: unknown) => void
  /** Also after `disconnect`. */
  onDisconnected: (error: unknown) => void
  /** Whether there is something to see. */
  onPictureChange: (isVisible: boolean) => void
  onParticipantLeft: () => void
  /** Whether the room can be reached. What is sent while it can't would arrive when it can again. */
  onLineChange: (isUp: boolean) => void
}
