/* The browser flows, in the app as it stands: `npm run flows`, `npm run flows -- dashboard --headed`. */
import { spawn } from 'node:child_process'
import { buildWeb, root } from './build'
import { chromium } from './chromium'

async function flows() {
  await buildWeb()
  const env = { ...process.env, CHROMIUM_PATH: chromium() }
  const args = ['playwright', 'test', '--config', 'e2e', ...process.argv.slice(2)]
  const child = spawn('npx', args, { cwd: root, env, stdio: 'inherit' })
  child.on('exit', (code) => process.exit(code ?? 1))
}

flows().catch((error: Error) => {
  console.error(error.message)
  process.exitCode = 1
})
