import { createHash } from 'node:crypto'
import { existsSync, readdirSync, readFileSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { join, relative, resolve } from 'node:path'
import { expo } from './command'
import { finishPage } from './page'

export const root = resolve(__dirname, '..')
/** Whoever builds beside others in one checkout names a folder of their own. */
export const webRoot = resolve(process.env.WEB_ROOT ?? join(root, 'dist'))

const inputs = [
  'app.config.ts',
  'babel',
  'babel.config.js',
  'metro',
  'metro.config.js',
  'package-lock.json',
  'scripts/build.ts',
  'src',
  'packages',
]

/** Fills a folder, again only when something that goes into it has changed: the app's sources or one of `others`. */
export async function buildOnce(folder: string, others: string[], build: () => Promise<void>) {
  const stamp = join(folder, '.built-from')
  const sources = fingerprint([...inputs, ...others])
  if (existsSync(stamp) && readFileSync(stamp, 'utf8') === sources) return
  rmSync(folder, { recursive: true, force: true })
  await build()
  writeFileSync(stamp, sources)
}

/** The web app in `dist`. */
export const buildWeb = () => buildOnce(webRoot, ['index.ts', 'public', 'scripts/page.ts'], exportWeb)

async function exportWeb() {
  await exportApp(['web'], webRoot, { WHOLE_WEB_APP: '1' })
  const page = join(webRoot, 'index.html')
  const scripts = join(webRoot, '_expo/static/js/web')
  const names = readdirSync(scripts)
  // Each name holds a digest of its script.
  const build = createHash('md5').update(names.sort().join()).digest('hex')
  const html = finishPage(readFileSync(page, 'utf8'), build)
  writeFileSync(page, html)
  // The page names those of the start. With all of them the page would hold a fifth more.
  for (const name of names.filter((name) => html.includes(name))) compileAhead(join(scripts, name))
}

/** A browser that knows this line compiles the script while it loads, not function by function at the first taps. */
const compileAhead = (script: string) =>
  writeFileSync(script, `//# allFunctionsCalledOnLoad\n${readFileSync(script, 'utf8')}`)

/** The phones' bundles, as Hermes bytecode. */
export const buildPhones = (systems: ('android' | 'ios')[], folder: string) => exportApp(systems, folder)

const exportApp = (platforms: string[], folder: string, env?: Record<string, string>) =>
  expo(['export', '--output-dir', folder, ...platforms.flatMap((platform) => ['--platform', platform])], root, env)

function fingerprint(inputs: string[]) {
  const hash = createHash('sha256')
  for (const file of inputs.flatMap((input) => files(join(root, input)))) {
    hash.update(relative(root, file)).update('\0').update(readFileSync(file)).update('\0')
  }
  for (const name of Object.keys(process.env)
    .filter((key) => /^(EXPO_PUBLIC|HABITRA)_/.test(key))
    .sort())
    hash.update(`${name}=${process.env[name]}\0`)
  return hash.digest('hex')
}

function files(path: string): string[] {
  if (!existsSync(path)) return []
  if (!statSync(path).isDirectory()) return /\.test\.tsx?$/.test(path) ? [] : [path]
  const names = readdirSync(path).filter((name) => name !== 'node_modules')
  return names.sort().flatMap((name) => files(join(path, name)))
}
