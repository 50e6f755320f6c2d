import { residents, startPlatform } from '../local-platform'
import { buildWeb, webRoot } from './build'

const port = Number(process.env.PORT ?? 4300)

async function start() {
  console.log('Building the app (the first time takes a minute)…')
  await buildWeb()
  const platform = await startPlatform({ port, webRoot })
  const { email, password } = residents.ana
  console.log(`
  Habitra is at      ${platform.url}
  Sign in as         ${email}
  with the password  ${password}
  and choose         Apartment 204, which has everything

  Ctrl+C stops it.
`)
  for (const signal of ['SIGINT', 'SIGTERM'] as const)
    process.once(signal, () => void platform.close().then(() => process.exit()))
}

start().catch((error: NodeJS.ErrnoException) => {
  const taken = error.code === 'EADDRINUSE'
  console.error(taken ? `Port ${port} is taken. Choose another: PORT=${port + 1} npm start` : error)
  process.exitCode = 1
})
