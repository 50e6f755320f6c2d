interface SocketEvents {
  init: [unit: { unitId: number }]
  changeUnit: [unit: { unitId: number }]
  destroy: []
}

type Listeners = { [Event in keyof SocketEvents]?: (...details: SocketEvents[Event]) => void }

const listeners: Listeners = {}

/**
 * What the app asks of the socket. It stands by itself, so that signing out can end the socket without loading it:
 * as long as nobody has, there is none to end.
 */
export const emitter = {
  on: <Event extends keyof SocketEvents>(event: Event, listener: Listeners[Event]) => {
    listeners[event] = listener
  },
  emit: <Event extends keyof SocketEvents>(event: Event, ...details: SocketEvents[Event]) =>
    listeners[event]?.(...details),
}
