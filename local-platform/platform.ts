import { createControls } from './controls'
import { createServer } from './server'
import { World, type WorldOptions } from './world'

type PlatformOptions = WorldOptions & {
  /** 0 takes any free port. */
  port?: number
  host?: string
  /** Folder of the built web app, served on the same origin. */
  webRoot?: string
  /** Makes replies smaller, which costs a machine that talks to itself more time than it saves. */
  compresses?: boolean
}

export type Platform = Awaited<ReturnType<typeof startPlatform>>

export async function startPlatform({
  port = 0,
  host = '127.0.0.1',
  webRoot,
  compresses = true,
  ...options
}: PlatformOptions = {}) {
  const state = { world: new World(options) }
  const controls = createControls(state)
  const server = await createServer({ currentWorld: () => state.world, controls, webRoot, compresses })
  const url = await server.listen({ port, host })

  return {
    /** Without a slash at its end. */
    url,
    /** Its records as they are now; what no control changes can be changed here. */
    get world() {
      return state.world
    },
    ...controls,
    async close() {
      state.world.end()
      await server.close()
    },
  }
}
