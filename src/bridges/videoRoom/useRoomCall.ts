import { useEffect, useImperativeHandle, useRef, type Ref } from 'react'
import type { Room, RoomCall, RoomEvents } from './types'

/** A call that has begun, as a phone or a browser leads it. */
interface Line {
  /** Settles with the resident's answer about the microphone. */
  answered: Promise<unknown>
  leave: () => void
  setMicrophone: (on: boolean) => void
  setSpeaker: (on: boolean) => void
  sendText: (text: string) => void
}

interface RoomCallOptions {
  ref: Ref<RoomCall>
  events: RoomEvents
  /** Given a way to those who are to be told at that moment. */
  join: (room: Room, getEvents: () => RoomEvents) => Line
}

/** Lets the room's view be called from outside. The call ends with the view. */
export function useRoomCall({ ref, events, join }: RoomCallOptions) {
  const line = useRef<Line>(undefined)
  const latestEvents = useRef(events)
  useEffect(() => {
    latestEvents.current = events
  })
  useEffect(() => () => line.current?.leave(), [])
  useImperativeHandle(ref, () => ({
    connect: async (room) => {
      line.current = join(room, () => latestEvents.current)
      await Promise.allSettled([line.current.answered])
    },
    disconnect: () => line.current?.leave(),
    setMicrophone: async (on) => {
      line.current?.setMicrophone(on)
      return on
    },
    setSpeaker: async (on) => {
      line.current?.setSpeaker(on)
      return on
    },
    sendText: (text) => line.current?.sendText(text),
  }))
}
