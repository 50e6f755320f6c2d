/*
 * Pictures of a component, before any screen uses it:
 *
 *   npx tsx scripts/look.ts sketch.tsx [--widths 360,430] [--height 800] [--spanish] [--out folder]
 *
 * The sketch's default export is a component; it is drawn inside the app's theme, in light and in dark.
 * Sketches that nobody needs again go into the folder .look, which git ignores.
 */
import { chromium as playwright } from '@playwright/test'
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs'
import { createServer } from 'node:http'
import type { AddressInfo } from 'node:net'
import { basename, extname, join, relative, resolve } from 'node:path'
import { parseArgs } from 'node:util'
import { root } from './build'
import { chromium } from './chromium'
import { expo } from './command'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    widths: { type: 'string', default: '360' },
    height: { type: 'string', default: '800' },
    spanish: { type: 'boolean', default: false },
    out: { type: 'string' },
  },
})

const page = `<!DOCTYPE html><html lang="en"><head><meta charset="utf-8"><link rel="icon" href="data:,">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>html,body{margin:0}#root{display:flex;min-height:100vh}</style></head>
<body><div id="root"></div><script src="/bundle.js"></script></body></html>`

async function look(sketch: string) {
  const name = basename(sketch, extname(sketch))
  const work = join(root, '.look', `${name}-${process.pid}`)
  const out = resolve(values.out ?? join(root, '.look', 'pictures'))
  mkdirSync(work, { recursive: true })
  mkdirSync(out, { recursive: true })
  try {
    await bundle(sketch, work)
    const server = serve(work)
    await new Promise<void>((ready) => server.listen(0, '127.0.0.1', ready))
    const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`
    await takePictures(address, join(out, name))
    server.close()
  } finally {
    rmSync(work, { recursive: true, force: true })
  }
}

async function bundle(sketch: string, work: string) {
  const entry = join(work, 'entry.tsx')
  const path = (to: string) => relative(work, to).replace(/\.tsx?$/, '')
  writeFileSync(
    entry,
    `import { registerRootComponent } from 'expo'
import { Frame } from '${path(join(root, 'scripts/look.frame'))}'
import Sketch from '${path(resolve(sketch))}'
registerRootComponent(() => <Frame><Sketch /></Frame>)
`,
  )
  const output = ['--bundle-output', join(work, 'bundle.js'), '--assets-dest', work]
  const input = ['--platform', 'web', '--dev', 'false', '--entry-file', relative(root, entry)]
  await expo(['export:embed', ...input, ...output], root)
}

function serve(folder: string) {
  return createServer((request, response) => {
    const { pathname } = new URL(request.url ?? '/', 'http://sketch')
    const file = join(folder, decodeURIComponent(pathname))
    if (pathname !== '/' && existsSync(file)) response.end(readFileSync(file))
    else if (pathname === '/') response.setHeader('content-type', 'text/html').end(page)
    else response.writeHead(404).end()
  })
}

async function takePictures(address: string, target: string) {
  const browser = await playwright.launch({ executablePath: chromium() })
  for (const width of values.widths.split(',').map(Number))
    for (const colorScheme of ['light', 'dark'] as const) {
      const viewport = { width, height: Number(values.height) }
      const tab = await browser.newPage({ viewport, colorScheme, deviceScaleFactor: 2 })
      tab.on('console', (message) => message.type() !== 'log' && console.log(`[${message.type()}] ${message.text()}`))
      tab.on('pageerror', (error) => console.log(`[page error] ${error.message}`))
      // The flag for dates, and the language that the whole app takes on with it.
      if (values.spanish)
        await tab.addInitScript(() => Object.assign(localStorage, { debugSpanish: 'true', language: 'es-US' }))
      await tab.goto(address, { waitUntil: 'networkidle' })
      await tab.evaluate(() => document.fonts.ready)
      await tab.waitForTimeout(300)
      const file = `${target}-${width}-${colorScheme}${values.spanish ? '-es' : ''}.png`
      await tab.screenshot({ path: file, fullPage: true })
      console.log(file)
      await tab.close()
    }
  await browser.close()
}

const [sketch] = positionals
if (sketch && existsSync(sketch)) void look(sketch)
else console.log('Name the file of a component: npx tsx scripts/look.ts sketch.tsx')
