import { spawn } from 'node:child_process'
import { residents, startPlatform } from '../local-platform'
import { root } from './build'

/** The app with hot reload; the platform stands beside it on a port of its own. */
async function dev() {
  const platform = await startPlatform({ port: Number(process.env.PORT ?? 4300) })
  const { email, password } = residents.ana
  console.log(`The app is at the address that follows. Sign in as ${email}, ${password}.`)
  const env = { ...process.env, EXPO_NO_TELEMETRY: '1', HABITRA_PLATFORM_URL: platform.url }
  const expo = spawn('npx', ['expo', 'start', '--web', ...process.argv.slice(2)], { cwd: root, env, stdio: 'inherit' })
  expo.on('exit', (code) => void platform.close().then(() => process.exit(code ?? 0)))
}

void dev()
