import { createServer } from './server'
import { World } from './world'

export type PlatformOptions = {
  /** 0 takes any free port. */
  port?: number
  host?: string
  /** Folder of the built web app, served on the same origin. */
  webRoot?: string
  /** 1 is a home's own pace, 10 ten times that; "instant" leaves out every delay. */
  speed?: number | 'instant'
}

export type Platform = Awaited<ReturnType<typeof startPlatform>>

export async function startPlatform({ port = 0, host = '127.0.0.1', webRoot, speed = 1 }: PlatformOptions = {}) {
  const world = new World(speed)
  const server = await createServer(() => world, webRoot)
  const url = await server.listen({ port, host })

  return {
    /** Without a slash at its end. */
    url,
    async close() {
      world.end()
      await server.close()
    },
  }
}
