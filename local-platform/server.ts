import cors from '@fastify/cors'
import Fastify, { type FastifyReply, type FastifyRequest } from 'fastify'
import { object, Problem } from './check'
import { found, Refusal, type Route } from './router'
import { routes } from './sections'
import { currentSession } from './sections/sessions'
import { serveWeb, wantsApp } from './web'
import type { World } from './world'

const noQuery = object({})

/** The app names its system and version in every call. */
function checkAppHeaders({ headers }: FastifyRequest) {
  const [, system] = /^(android|ios)-tovrin-\d+\.\d+\.\d+$/.exec(String(headers['x-appversion'])) ?? []
  if (!system) throw new Problem('Header X-AppVersion must be like "android-tovrin-4.9.2"')
  if (headers['x-appbundle'] !== `${system}-14945`) throw new Problem(`Header X-AppBundle must be "${system}-14945"`)
}

function callerOf(route: Route, world: World, request: FastifyRequest) {
  if (route.caller === 'anybody') return {}
  const caller = currentSession(world, request.headers.authorization)
  if (route.caller === 'resident') return caller
  const { unitId } = request.params as { unitId: string }
  return {
    ...caller,
    unit: found(
      world.unitsOf(caller.resident).find(({ id }) => String(id) === unitId),
      'unit',
    ),
  }
}

function checkBody({ expected }: Route, body: unknown) {
  if (expected.body) return expected.body(body, 'body')
  if (body !== undefined) throw new Problem('This call takes no body')
}

async function answer(route: Route, world: World, request: FastifyRequest, reply: FastifyReply) {
  checkAppHeaders(request)
  const caller = callerOf(route, world, request)
  const result = await route.run({
    world,
    ...caller,
    params: request.params as Record<string, string>,
    query: (route.expected.query ?? noQuery)(request.query, 'query'),
    body: checkBody(route, request.body),
    headers: request.headers,
    afterReply: (action) => reply.raw.once('close', action),
  })
  if (result === undefined) return reply.code(204).send()
  // Written out at once: the records behind it may change before it is sent.
  return reply.type('application/json').send(JSON.stringify(result))
}

/** What a body is; an empty one counts as none, whatever its type says. */
function parseBody(type: string | undefined, body: Buffer): unknown {
  if (body.length === 0) return undefined
  if (!type?.startsWith('application/json')) return body
  try {
    return JSON.parse(body.toString())
  } catch {
    throw new Problem('body must be JSON')
  }
}

function sendFailure(error: unknown, reply: FastifyReply) {
  if (error instanceof Refusal) return reply.code(error.status).send(error.body)
  const { message, statusCode = 500 } = error as { message: string; statusCode?: number }
  if (statusCode === 500 && !(error instanceof Problem)) console.error(error)
  return reply.code(error instanceof Problem ? 422 : statusCode).send({ errors: [{ description: message }] })
}

export async function createServer(currentWorld: () => World, webRoot: string | undefined) {
  const app = Fastify({ forceCloseConnections: true })

  app.removeAllContentTypeParsers()
  app.addContentTypeParser(
    '*',
    { parseAs: 'buffer', bodyLimit: 50_000_000 },
    async (request: FastifyRequest, body: Buffer) => parseBody(request.headers['content-type'], body),
  )
  app.setErrorHandler((error, _request, reply) => sendFailure(error, reply))

  await app.register(cors, { origin: true, methods: ['GET', 'POST', 'PUT', 'PATCH', 'DELETE'] })

  await serveWeb(app, webRoot)

  for (const route of routes) {
    app.route({
      method: route.method,
      url: `/api${route.path}`,
      handler: (request, reply) => answer(route, currentWorld(), request, reply),
    })
  }
  app.setNotFoundHandler((request, reply) => {
    if (wantsApp(request, webRoot)) return reply.sendFile('index.html')
    return sendFailure(new Refusal(404, `The platform has no ${request.method} ${request.url}`), reply)
  })
  return app
}
