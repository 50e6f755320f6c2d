interface SocketEvents {
  init: [unit: { unitId: number }]
  changeUnit: [unit: { unitId: number }]
  destroy: []
}

type Listeners = { [Event in keyof SocketEvents]?: (...details: SocketEvents[Event]) => void }

const listeners: Listeners = {}

/**
 * Requests to the socket. In a module of its own, so that signing out can close the socket without loading its code.
 */
export const emitter = {
  on: <Event extends keyof SocketEvents>(event: Event, listener: Listeners[Event]) => {
    listeners[event] = listener
  },
  emit: <Event extends keyof SocketEvents>(event: Event, ...details: SocketEvents[Event]) =>
    listeners[event]?.(...details),
}
