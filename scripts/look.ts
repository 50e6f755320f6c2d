/*
 * A component before any screen uses it, among all that the app puts around its screens:
 *
 *   npm run look -- sketches/calendar.tsx [--widths 360,430] [--height 800] [--spanish] [--out folder]
 *   npm run look -- sketches/calendar.tsx --open
 *
 * The sketch's default export is a component. It is drawn as pictures, in light and in dark, or stays open in the
 * browser. Sketches that flows use stand in `sketches`, those that nobody needs again in .look, which git ignores.
 */
import { chromium as playwright } from '@playwright/test'
import { existsSync, mkdirSync, rmSync } from 'node:fs'
import { join, resolve } from 'node:path'
import { parseArgs } from 'node:util'
import { openSketch } from '../e2e/openSketch'
import { startPlatform } from '../local-platform'
import { root } from './build'
import { chromium } from './chromium'
import { bundle, nameOf } from './sketches'

const { values, positionals } = parseArgs({
  allowPositionals: true,
  options: {
    widths: { type: 'string', default: '360' },
    height: { type: 'string', default: '800' },
    spanish: { type: 'boolean', default: false },
    out: { type: 'string', default: join(root, '.look', 'pictures') },
    open: { type: 'boolean', default: false },
  },
})

async function look(sketch: string) {
  const webRoot = join(root, '.look', `${nameOf(sketch)}-${process.pid}`)
  try {
    await bundle([sketch], webRoot)
    const platform = await startPlatform({ webRoot })
    if (values.open) await stayOpen(`${platform.url}/${nameOf(sketch)}`)
    else await takePictures(platform.url, nameOf(sketch))
    await platform.close()
  } finally {
    rmSync(webRoot, { recursive: true, force: true })
  }
}

function stayOpen(address: string) {
  console.log(`It is at ${address}. Ctrl+C ends it.`)
  return new Promise((end) => {
    process.once('SIGINT', end)
    process.once('SIGTERM', end)
  })
}

async function takePictures(baseURL: string, name: string) {
  const out = resolve(values.out)
  mkdirSync(out, { recursive: true })
  const browser = await playwright.launch({ executablePath: chromium() })
  for (const width of values.widths.split(',').map(Number))
    for (const dark of [false, true]) {
      const viewport = { width, height: Number(values.height) }
      const page = await browser.newPage({ baseURL, viewport, deviceScaleFactor: 2 })
      page.on('console', (message) => message.type() !== 'log' && console.log(`[${message.type()}] ${message.text()}`))
      page.on('pageerror', (error) => console.log(`[page error] ${error.message}`))
      await openSketch(page, name, { spanish: values.spanish, dark })
      await page.waitForTimeout(300)
      const file = join(out, `${name}-${width}-${dark ? 'dark' : 'light'}${values.spanish ? '-es' : ''}.png`)
      await page.screenshot({ path: file, fullPage: true })
      console.log(file)
      await page.close()
    }
  await browser.close()
}

const [sketch] = positionals
if (sketch && existsSync(sketch)) void look(sketch)
else console.log('Name the file of a component: npm run look -- sketches/calendar.tsx')
