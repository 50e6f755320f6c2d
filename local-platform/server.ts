/*
 * Builds the Fastify server that plays the platform for apps and pages of this machine. Each entry
 * of `routes` becomes an address whose calls go through `answer`: it records the call, plays a
 * fault if one was asked for, and otherwise lets `carryOut` check headers, caller, query and body
 * before the route runs. Errors end in `sendFailure`, which makes a status and JSON of them.
 * `currentWorld` is asked anew for each call, so a fresh world can take over while the server
 * runs.
 */
import compress from '@fastify/compress'
import cors from '@fastify/cors'
import Fastify, { type FastifyReply, type FastifyRequest } from 'fastify'
import { object, Problem } from './check'
import type { Controls } from './controls'
import { malformed, takeFault } from './faults'
import { isFromHere } from './isFromHere'
import { found, Refusal, withId, type Route } from './router'
import { routes } from './sections'
import { currentSession } from './sections/sessions'
import { acceptSockets } from './sections/socket'
import { serveFiles } from './sections/uploads'
import { serveWeb, wantsApp } from './web'
import type { World } from './world'

const noQuery = object({})

/** What pages of another origin, such as the development server's, may send. */
const methods = ['GET', 'POST', 'PUT', 'PATCH', 'DELETE']
const allowedHeaders = ['authorization', 'authorization-x-refresh', 'content-type', 'x-appversion', 'x-appbundle']

/** The app names its system and version in every call. */
function checkAppHeaders({ headers }: FastifyRequest) {
  // A missing header becomes the text "undefined", which doesn't match, so `system` stays
  // undefined. "android-tovrin-4.9.2" gives "android", and the bundle must then be
  // "android-14945".
  const [, system] = /^(android|ios)-tovrin-\d+\.\d+\.\d+$/.exec(String(headers['x-appversion'])) ?? []
  if (!system) throw new Problem('Header X-AppVersion must be like "android-tovrin-4.9.2"')
  if (headers['x-appbundle'] !== `${system}-14945`) throw new Problem(`Header X-AppBundle must be "${system}-14945"`)
}

/** What belongs to the platform must not reach anybody else. */
function checkOutsideHeaders({ headers }: FastifyRequest) {
  const own = ['authorization', 'x-appversion', 'x-appbundle'].find((name) => name in headers)
  if (own) throw new Problem(`Header ${own} must not go to an outside service`)
}

/**
 * What it returns is spread into the argument of `route.run`. A unit is looked up among the
 * resident's own units only, never among all of the world's.
 */
function callerOf(route: Route, world: World, request: FastifyRequest) {
  if (route.caller === 'outside' || route.caller === 'anybody') return {}
  const caller = currentSession(world, request.headers.authorization)
  if (route.caller === 'resident') return caller
  const { unitId } = request.params as { unitId: string }
  return { ...caller, unit: withId(world.unitsOf(caller.resident), unitId, 'unit') }
}

/**
 * Without a check of its own a route refuses a body. An empty one passes, since `parseBody` has
 * made it undefined.
 */
function checkBody({ expected }: Route, body: unknown) {
  if (expected.body) return expected.body(body, 'body')
  if (body !== undefined) throw new Problem('This call takes no body')
}

/** Carries out the call and gives its reply as JSON; undefined = none. It's written out at once: records change. */
async function carryOut(route: Route, world: World, request: FastifyRequest, reply: FastifyReply) {
  if (route.caller === 'outside') checkOutsideHeaders(request)
  else checkAppHeaders(request)
  const result = await route.run({
    world,
    ...callerOf(route, world, request),
    params: request.params as Record<string, string>,
    query: (route.expected.query ?? noQuery)(request.query, 'query'),
    body: checkBody(route, request.body),
    headers: request.headers,
    // "close" comes when the reply is through, but also when the connection breaks before that.
    afterReply: (action) => reply.raw.once('close', action),
  })
  return result === undefined ? undefined : JSON.stringify(result)
}

/** Replies hold door codes, names and addresses. */
const uncached = { 'cache-control': 'no-store' }

/** Announces the whole reply and ends the connection after half of it. */
function cutOff(reply: FastifyReply, json: string) {
  // Fastify leaves a hijacked reply alone, so the headers set on `reply` are not sent and
  // `uncached` has to be written again.
  reply.hijack()
  // Bytes, not characters: "é" counts as two.
  const length = Buffer.byteLength(json)
  reply.raw.writeHead(200, { ...uncached, 'content-type': 'application/json', 'content-length': length })
  // Destroying waits for the callback, so that the first half is handed over before the connection
  // goes. Of "{}" only "{" is sent, with a length of 2 announced.
  reply.raw.write(json.slice(0, json.length / 2), () => reply.raw.destroy())
}

/**
 * "/api/units?page=2" becomes "/units"; outside services have no prefix to lose. Records and
 * faults both go by this form.
 */
const pathOf = ({ url }: FastifyRequest) => url.split('?', 1)[0]?.replace(/^\/api/, '') ?? ''

function record(world: World, request: FastifyRequest) {
  const { method, query, body } = request
  const at = new Date().toISOString()
  // Bodies that aren't JSON are still buffers here and are left out.
  world.received.push({ method, path: pathOf(request), query, body: Buffer.isBuffer(body) ? undefined : body, at })
}

async function answer(route: Route, world: World, request: FastifyRequest, reply: FastifyReply) {
  record(world, request)
  reply.headers(uncached)
  const fault = takeFault(world, request.method, pathOf(request))
  // The pause also ends when the world does, which is why `hasEnded` is looked at only after it.
  if (fault?.delay) await world.pause(fault.delay)
  // Whoever has given up meanwhile has taken the call back.
  if (fault?.noReply || world.hasEnded || reply.raw.destroyed) {
    reply.hijack()
    return reply.raw.destroy()
  }
  // The route hasn't run, so the world stays as it was. With the faults further down the call does
  // take effect, and only its reply is spoilt.
  if (fault?.status !== undefined) {
    return reply.code(fault.status).send(fault.body ?? { errors: [{ description: 'A fault was asked for' }] })
  }
  const json = await carryOut(route, world, request, reply)
  // A route that returns nothing still needs something to cut in half.
  if (fault?.cutOff) return cutOff(reply, json ?? '{}')
  if (json === undefined) return reply.code(204).send()
  return reply.type('application/json').send(fault ? malformed(json, fault) : json)
}

/** What a body is; an empty one counts as none, whatever its type says. */
function parseBody(type: string | undefined, body: Buffer): unknown {
  if (body.length === 0) return undefined
  // Uploads and the like stay buffers. The start of the type is enough, as in "application/json;
  // charset=utf-8".
  if (!type?.startsWith('application/json')) return body
  try {
    return JSON.parse(body.toString())
  } catch {
    throw new Problem('body must be JSON')
  }
}

function sendFailure(error: unknown, reply: FastifyReply) {
  if (error instanceof Refusal) return reply.code(error.status).send(error.body)
  const otherwise = error instanceof Problem ? 422 : 500
  // An error's own `statusCode` comes first, such as Fastify's 413 for a body over the limit.
  // Without one, a failed check gives 422 and anything else 500, which is also logged.
  const { message, statusCode = otherwise } = error as { message: string; statusCode?: number }
  if (statusCode === 500) console.error(error)
  return reply.code(statusCode).send({ errors: [{ description: message }] })
}

type ServerOptions = {
  currentWorld: () => World
  controls: Controls
  webRoot: string | undefined
  compresses: boolean
}

export async function createServer({ currentWorld, controls, webRoot, compresses }: ServerOptions) {
  const app = Fastify({
    forceCloseConnections: true,
    frameworkErrors: (error, _request, reply) => sendFailure(error, reply),
  })

  // Fastify's own JSON parser refuses an empty body of that type. With the built-in ones gone,
  // every type reaches `parseBody` as a buffer.
  app.removeAllContentTypeParsers()
  app.addContentTypeParser(
    '*',
    { parseAs: 'buffer', bodyLimit: 50_000_000 },
    async (request: FastifyRequest, body: Buffer) => parseBody(request.headers['content-type'], body),
  )
  app.setErrorHandler((error, _request, reply) => sendFailure(error, reply))

  // Added before `cors`, whose `origin: true` accepts the origin of whoever asks, so this check
  // comes first, even for preflight requests. Whatever it refuses never gets to `answer` and isn't
  // recorded.
  app.addHook('onRequest', async ({ headers }) => {
    if (!isFromHere(headers)) throw new Refusal(403, 'Only pages and apps of this machine are answered')
  })
  await app.register(cors, { origin: true, methods, allowedHeaders })

  // It takes hold of routes as they are added, so it has to be registered before them.
  if (compresses) await app.register(compress)
  await serveWeb(app, webRoot)

  for (const route of routes) {
    app.route({
      method: route.method,
      url: route.caller === 'outside' ? route.path : `/api${route.path}`,
      handler: (request, reply) => answer(route, currentWorld(), request, reply),
    })
  }
  app.post<{ Params: { name: string } }>('/test/:name', async ({ params: { name }, body }, reply) => {
    // Only the object's own names count: "toString" is inherited and finds no control.
    const control = Object.hasOwn(controls, name) ? controls[name as keyof Controls] : undefined
    const result = (found(control, 'test control') as (argument: unknown) => unknown)(body)
    return reply.send(result ?? {})
  })
  serveFiles(app, currentWorld)
  acceptSockets(app.server, currentWorld)

  app.setNotFoundHandler((request, reply) => {
    // `sendFile` exists only once `serveWeb` has registered the static files, and `wantsApp` is
    // false without a `webRoot`.
    if (wantsApp(request, webRoot)) return reply.sendFile('index.html')
    if (request.url.startsWith('/api/')) record(currentWorld(), request)
    return sendFailure(new Refusal(404, `The platform has no ${request.method} ${request.url}`), reply)
  })
  return app
}
