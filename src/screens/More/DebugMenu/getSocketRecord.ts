import { socket } from '../../../utils/socket'

const states = ['CONNECTING', 'OPEN', 'CLOSING', 'CLOSED']

/** What the connection to the platform consists of; nothing while there is none. */
export const getSocketRecord = () =>
  socket && {
    channels: socket.channels.map(({ topic, state, params, joinedOnce }) => ({
      topic,
      state,
      params: params(),
      joinedOnce,
    })),
    closeWasClean: socket.closeWasClean,
    readyState: socket.conn ? states[socket.conn.readyState] : undefined,
  }
