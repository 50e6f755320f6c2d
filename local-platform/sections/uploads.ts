import type { FastifyInstance } from 'fastify'
import { randomUUID } from 'node:crypto'
import { anything, object, Problem, text } from '../check'
import { found, outside } from '../router'
import type { World } from '../world'

/** `asked` counts how often an import's status was read. */
export type StoredFile = { name: string; type: string; content: Buffer; asked: number }

/** As in Node; the toolkit's types replace the global ones by a phone's, which can only be written to. */
type Form = { get: (name: string) => string | File | null }

async function formOf(body: unknown, contentType: unknown): Promise<Form> {
  if (!Buffer.isBuffer(body) || !String(contentType).startsWith('multipart/form-data')) {
    throw new Problem('body must be a multipart form')
  }
  const received = new Response(new Uint8Array(body), { headers: { 'content-type': String(contentType) } })
  const form: unknown = await received.formData().catch(() => undefined)
  if (!form) throw new Problem('body must be a whole multipart form')
  return form as Form
}

export function storeFile(world: World, file: Omit<StoredFile, 'asked'>) {
  const id = randomUUID()
  world.files.set(id, { ...file, asked: 0 })
  return id
}

const fileOf = (world: World, id: string) => found(world.files.get(id), 'file')

/** Width and height of a PNG; other pictures count as square. */
const sizeOf = ({ content }: StoredFile) =>
  content.length >= 24 && content.subarray(1, 4).toString() === 'PNG'
    ? { width: content.readUInt32BE(16), height: content.readUInt32BE(20) }
    : { width: 1000, height: 1000 }

const imageInfo = (file: StoredFile) => (file.type.startsWith('image/') ? { image_info: sizeOf(file) } : {})

// The upload service: its API and its stored files stand at the root of the same origin.
export const uploadRoutes = [
  outside('POST /base/', { body: anything }, async ({ world, body, headers }) => {
    const form = await formOf(body, headers['content-type'])
    const [file, type] = [form.get('file'), form.get('content_type')]
    if (!form.get('UPLOADCARE_PUB_KEY') || typeof type !== 'string' || !(file instanceof File)) {
      throw new Problem('form must hold UPLOADCARE_PUB_KEY, content_type and file')
    }
    return { file: storeFile(world, { name: file.name, type, content: Buffer.from(await file.arrayBuffer()) }) }
  }),

  outside('GET /info/', { query: object({ file_id: text(), pub_key: text({ min: 1 }) }) }, ({ world, query }) => {
    const file = fileOf(world, query.file_id)
    return { file_id: query.file_id, filename: file.name, ...imageInfo(file) }
  }),

  outside('POST /from_url/', { body: anything }, async ({ world, body, headers }) => {
    const form = await formOf(body, headers['content-type'])
    const source = form.get('source_url')
    if (!form.get('pub_key') || typeof source !== 'string') throw new Problem('form must hold pub_key and source_url')
    const response = await fetch(source).catch(() => undefined)
    if (!response?.ok) throw new Problem('source_url must be the address of a file')
    const type = response.headers.get('content-type') ?? 'application/octet-stream'
    const name = new URL(source).pathname.split('/').pop() ?? ''
    return { token: storeFile(world, { name, type, content: Buffer.from(await response.arrayBuffer()) }) }
  }),

  outside(
    'GET /from_url/status/',
    { query: object({ token: text(), pub_key: text({ min: 1 }) }) },
    ({ world, query }) => {
      const file = fileOf(world, query.token)
      file.asked += 1
      return file.asked < 2
        ? { status: 'progress' }
        : { status: 'success', file_id: query.token, image_info: sizeOf(file) }
    },
  ),
]

/** Any other file, a drawing among them, could bring a script that then ran as the app's own. */
const shownTypes = /^(image|video)\/[\w.-]+$/

/** Pictures come as they were stored, whatever cropping the address asks for. */
export function serveFiles(app: FastifyInstance, currentWorld: () => World) {
  app.get<{ Params: { id: string } }>('/:id(^[0-9a-f]{8}-[0-9a-f-]{27}$)/*', (request, reply) => {
    const { type, content } = fileOf(currentWorld(), request.params.id)
    reply.type(type).headers({ 'accept-ranges': 'bytes', 'x-content-type-options': 'nosniff' })
    if (!shownTypes.test(type)) reply.header('content-disposition', 'attachment')
    // Players go to another moment of a film by asking for its bytes.
    const [, start, end] = /^bytes=(\d+)-(\d*)$/.exec(request.headers.range ?? '') ?? []
    if (start === undefined || Number(start) >= content.length) return reply.send(content)
    const part = content.subarray(Number(start), end ? Number(end) + 1 : undefined)
    const last = Number(start) + part.length - 1
    return reply.code(206).header('content-range', `bytes ${start}-${last}/${content.length}`).send(part)
  })
}
