/*
 * The browser flows, in the app and the sketches as they stand: `npm run flows`, `npm run flows -- dashboard --headed`.
 */
import { spawn } from 'node:child_process'
import { readdirSync } from 'node:fs'
import { join } from 'node:path'
import { buildWeb, root } from './build'
import { chromium } from './chromium'
import { buildSketches } from './sketches'

const args = process.argv.slice(2)

async function flows() {
  // Whoever tries one control doesn't wait for the app's build.
  const [app, sketches] = [areNamedIn('e2e'), areNamedIn('sketches')]
  if (app || !sketches) await buildWeb()
  if (sketches || !app) await buildSketches()
  // The browser that flows otherwise run in has no window.
  const isWatched = args.some((arg) => ['--headed', '--debug'].includes(arg))
  const env = { ...process.env, CHROMIUM_PATH: chromium(), ...(isWatched && { WITH_WINDOW: '1' }) }
  const child = spawn('npx', ['playwright', 'test', '--config', 'e2e', ...args], { cwd: root, env, stdio: 'inherit' })
  child.on('exit', (code) => process.exit(code ?? 1))
}

const areNamedIn = (folder: string) =>
  readdirSync(join(root, folder)).some((file) =>
    args.some((arg) => `${folder}/${file}`.includes(arg.replace(/:.*/, ''))),
  )

flows().catch((error: Error) => {
  console.error(error.message)
  process.exitCode = 1
})
