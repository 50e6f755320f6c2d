/*
 * Hands out tokens over HTTP and turns each into one channel connection. The upgrade handler
 * trades a token for a resident and stores the connection in the world; from then on every message
 * goes through frameFrom, which checks its shape, and receive, which acts on it. A topic has to be
 * joined before its events are answered, and the connection's joined map remembers under which ref
 * that happened. Ordinary refusals are sent as error replies, whereas anything thrown while a
 * message is handled closes the connection.
 */
import { randomBytes, randomUUID } from 'node:crypto'
import type { Server } from 'node:http'
import type { Duplex } from 'node:stream'
import { WebSocketServer, type WebSocket } from 'ws'
import { isRecord, object, Problem, text } from '../check'
import { isFromHere } from '../isFromHere'
import { isCurrentCode, newSecret } from '../oneTimeCode'
import { signedIn } from '../router'
import type { Connection, World } from '../world'
import type { Resident } from './users'

export const socketRoutes = [
  signedIn('POST /v1/authentication/websocket-token', ({ world, resident }) => {
    const token = randomUUID()
    // Only the id is kept. The upgrade handler looks the resident up again, so a token whose
    // resident is no longer in the world opens nothing.
    world.socketTokens.set(token, resident.id)
    return { token }
  }),
]

type Frame = [
  joinRef: string | null,
  ref: string | null,
  topic: string,
  event: string,
  payload: Record<string, unknown>,
]

/**
 * Text that isn't JSON throws here, while JSON of the wrong shape gives undefined; the message
 * handler ends the connection either way.
 */
function frameFrom(data: string): Frame | undefined {
  const frame: unknown = JSON.parse(data)
  if (!Array.isArray(frame) || frame.length !== 5) return undefined
  const [joinRef, ref, topic, event, payload]: unknown[] = frame
  if (!isRef(joinRef) || !isRef(ref) || typeof topic !== 'string' || typeof event !== 'string') return undefined
  return isRecord(payload) ? [joinRef, ref, topic, event, payload] : undefined
}

const isRef = (ref: unknown) => ref === null || typeof ref === 'string'

/**
 * Topics are compared whole: a resident of unit 7 may join "resident_unit:7" and
 * "resident_unit:v2:7", but not "resident_unit:70".
 */
const mayJoin = ({ resident }: Connection, topic: string) =>
  topic === 'two_factor_auth' ||
  resident.unit_ids.some((id) => [`resident_unit:${id}`, `resident_unit:v2:${id}`].includes(topic))

const activation = object({ secret: text({ min: 1 }), token: text() })
const deactivation = object({ token: text() })

/** Turns two-factor on and off; the answers are pushes of their own. */
const twoFactorEvents: Record<string, (resident: Resident, payload: unknown) => [event: string, payload: object]> = {
  eligibility: ({ two_factor: { secret, enabled } }) => ['eligibility_results', { secret, tfa_enabled: enabled }],

  activate(resident, payload) {
    const { secret, token } = activation(payload, 'payload')
    if (!isCurrentCode(secret, token)) return ['activate_results', { error: 'Invalid code' }]
    // Four random bytes make eight hex digits, so this gives ten codes of eight characters.
    const recovery_codes = Array.from({ length: 10 }, () => randomBytes(4).toString('hex'))
    resident.two_factor = { enabled: true, secret, recovery_codes }
    return ['activate_results', { recovery_codes: [...recovery_codes] }]
  },

  deactivate(resident, payload) {
    const { token } = deactivation(payload, 'payload')
    if (!isCurrentCode(resident.two_factor.secret, token)) return ['deactivate_results', { error: 'Invalid code' }]
    // The secret is replaced, not just switched off, so codes from the old one stop matching and
    // the next activation can start from the secret sent here.
    resident.two_factor = { enabled: false, secret: newSecret(), recovery_codes: [] }
    return ['deactivate_results', { secret: resident.two_factor.secret }]
  },
}

function receive(connection: Connection, [joinRef, ref, topic, event, payload]: Frame) {
  const { socket, joined, resident } = connection
  const send = (frame: Frame) => socket.send(JSON.stringify(frame))
  const reply = (status: 'ok' | 'error', response = {}) =>
    send([joinRef, ref, topic, 'phx_reply', { status, response }])

  // Comes before the join checks because nobody joins "phoenix"; further down, a heartbeat would
  // be answered with "unmatched topic".
  if (topic === 'phoenix' && event === 'heartbeat') return reply('ok')
  if (event === 'phx_join') {
    if (ref === null || joinRef !== ref) throw new Problem('A join has its ref as join_ref, too')
    if (!mayJoin(connection, topic)) return reply('error', { reason: 'unauthorized' })
    joined.set(topic, ref)
    return reply('ok')
  }
  // A second join overwrites the ref of the first. After joins with refs "3" and "7", a frame that
  // still carries "3" is no longer current.
  const isCurrent = joined.has(topic) && joined.get(topic) === joinRef
  if (event === 'phx_leave') {
    // A late leave from an earlier join is acknowledged like any other, but must not remove the
    // newer join.
    if (isCurrent) joined.delete(topic)
    reply('ok')
    return send([joinRef, joinRef, topic, 'phx_close', {}])
  }
  if (!isCurrent) return reply('error', { reason: 'unmatched topic' })
  // Without hasOwn, an event called "toString" would find the function that every object inherits.
  const answer = topic === 'two_factor_auth' && Object.hasOwn(twoFactorEvents, event) && twoFactorEvents[event]
  if (!answer) return reply('error', { reason: 'unknown event' })
  // Worked out before the "ok", so a payload that makes the handler throw gets no reply at all. A
  // wrong code doesn't throw: it gets "ok" and then a push with the error.
  const [answerEvent, answerPayload] = answer(resident, payload)
  reply('ok')
  send([null, null, topic, answerEvent, { ...answerPayload }])
}

function refuse(socket: Duplex, status: string) {
  // Destroying the socket only after "finish" lets the whole answer go out first.
  socket.once('finish', () => socket.destroy())
  socket.end(`HTTP/1.1 ${status}\r\nConnection: close\r\nContent-Length: 0\r\n\r\n`)
}

/** Frames that no client of the protocol sends end the connection; the reason has room for 123 bytes. */
const refuseFrame = (client: WebSocket, problem: unknown) =>
  client.close(
    1007,
    String(problem)
      .replace(/[^ -~]/g, '?')
      .slice(0, 120),
  )

/** The channel socket at /socket, Phoenix Channels version 2. */
export function acceptSockets(server: Server, currentWorld: () => World) {
  const sockets = new WebSocketServer({ noServer: true })

  server.on('upgrade', (request, socket: Duplex, head) => {
    // Node throws an "error" event that has no listener, so this one stands before anything is
    // written to the socket.
    socket.on('error', () => socket.destroy())
    if (!isFromHere(request.headers)) return refuse(socket, '403 Forbidden')
    // Read once per upgrade: the connection is added to and removed from this same world, even if
    // currentWorld gives another one later.
    const world = currentWorld()
    const [path, query] = (request.url ?? '').split('?', 2)
    const params = new URLSearchParams(query)
    const token = params.get('token') ?? ''
    const resident = world.residents.find(({ id }) => id === world.socketTokens.get(token))
    if (path !== '/socket/websocket' || params.get('vsn') !== '2.0.0') return refuse(socket, '404 Not Found')
    if (world.refusesSockets) return refuse(socket, '503 Service Unavailable')
    if (!resident) return refuse(socket, '403 Forbidden')
    // Reached only when every check has passed, so an upgrade refused with 404 or 503 leaves its
    // token usable.
    world.socketTokens.delete(token) // Each connection asks for its own.

    sockets.handleUpgrade(request, socket, head, (client) => {
      const connection: Connection = { socket: client, resident, joined: new Map() }
      world.connections.add(connection)
      client.on('close', () => world.connections.delete(connection))
      // What isn't even a frame: the connection is closed already.
      client.on('error', () => undefined)
      client.on('message', (data, isBinary) => {
        try {
          const frame = isBinary ? undefined : frameFrom(String(data))
          if (!frame) throw new Problem('A frame is the text of [join_ref, ref, topic, event, payload]')
          receive(connection, frame)
        } catch (error) {
          refuseFrame(client, error)
        }
      })
    })
  })
}
