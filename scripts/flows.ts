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
  const chosen = args.map((arg) => (isFileName(arg) ? `/(e2e|sketches)/[^/]*${arg}` : arg))
  const child = spawn('npx', ['playwright', 'test', '--config', 'e2e', ...chosen], { cwd: root, env, stdio: 'inherit' })
  child.on('exit', (code) => process.exit(code ?? 1))
}

/** Playwright would look for the name in the whole path, in which the checkout's own folder may have it, too. */
const isFileName = (arg: string) => !arg.includes('/') && (areNamedIn('e2e', [arg]) || areNamedIn('sketches', [arg]))

const areNamedIn = (folder: string, names = args) =>
  readdirSync(join(root, folder)).some((file) =>
    names.some((name) => `${folder}/${file}`.includes(name.replace(/:.*/, ''))),
  )

flows().catch((error: Error) => {
  console.error(error.message)
  process.exitCode = 1
})
