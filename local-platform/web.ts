import files from '@fastify/static'
import type { FastifyInstance, FastifyRequest } from 'fastify'
import { existsSync } from 'node:fs'
import { join } from 'node:path'

/** Names that change with the content, such as "index-3f2a….js" or "Lock.3f2a….png". */
const hashedName = /[-.][0-9a-f]{8,}\.\w+$/

const plainPage = (title: string) =>
  `<!doctype html><html lang="en"><meta name="viewport" content="width=device-width"><title>${title}</title><h1>${title}</h1></html>`

/** Pages that the app opens in a browser and reads nothing back from. */
const pages = {
  '/forgot-password': 'Forgot password',
  '/help': 'Help center',
  '/help/articles/:id': 'Article',
  '/help/collections/:id': 'Articles about',
  '/lockout': 'Lockout',
  '/resident/ring': 'Ring',
  '/support-chat': 'Messages',
  '/support-chat/:id': 'Conversation',
  '/terms': 'Terms of Service',
}

/** The built web app; every address that names no file opens it, too. */
export async function serveWeb(app: FastifyInstance, webRoot: string | undefined) {
  for (const [path, title] of Object.entries(pages)) {
    app.get<{ Params: { id?: string } }>(path, ({ params: { id = '' } }, reply) =>
      reply.type('text/html').send(plainPage(`${title} ${id.replace(/\W/g, '')}`.trim())),
    )
  }
  if (webRoot === undefined) return
  await app.register(files, {
    root: webRoot,
    cacheControl: false,
    setHeaders: (response, path) =>
      response.setHeader('cache-control', hashedName.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache'),
  })
}

export const wantsApp = (request: FastifyRequest, webRoot: string | undefined): webRoot is string =>
  webRoot !== undefined &&
  request.method === 'GET' &&
  !/^\/(api|test|socket)\b/.test(request.url) &&
  !!request.headers.accept?.includes('text/html') &&
  existsSync(join(webRoot, 'index.html'))
