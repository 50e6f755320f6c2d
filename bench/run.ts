/*
 * What it costs to open the app and to lock a door, against an empty app on the same toolkit (`floor`). Both are built
 * for production and measured in turn, in one browser whose processor runs four times slower, to stand for a phone.
 */
import { chromium as playwright, type Browser, type BrowserContext, type Page } from '@playwright/test'
import { mkdirSync, mkdtempSync, readdirSync, rmSync, statSync, writeFileSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { skipNews } from '../e2e/news'
import { arrangeDashboard, startPlatform, residents, units } from '../local-platform'
import { buildPhones, buildWeb, root, webRoot } from '../scripts/build'
import { chromium } from '../scripts/chromium'
import { expo } from '../scripts/command'
import { go, openScreen, scrollTo, watch, watchDrawing, type Wanted } from './probe'
import { screens } from './screens'

const rounds = Number(process.env.ROUNDS ?? 5)
const slowdown = 4
const debounce = 350

const floorButton: Wanted = { control: '^Press$', answer: 'Pressed' }
const signInButton: Wanted = { control: '^Sign In$' }
const lockButton: Wanted = { control: '^Lock\\b', answer: 'Locking...' }
const sceneButton: Wanted = { control: '^Play Good Night\\b', answer: 'Playing Good Night' }
const stepButton: Wanted = { control: '^Increment cool setpoint$', answer: '75°F' }
/** Within it the app has loaded its screens ahead, in milliseconds from when the lock can be pressed. */
const settling = 10_000
/** When the tabs are tapped for the first time. */
const moments = { 'right at the start': 0, 'ten seconds later': settling }
/** Each tab with a text that the dashboard doesn't have. */
const tabs = {
  'Smart Home': 'Bedroom Lamp',
  Access: 'Lucia Morales',
  Community: '1400 Juniper Street',
  Activity: 'Balcony Door was closed',
}

interface Opening {
  content: number
  ready: number
  script: number
  requests: number
}
type Cache = 'empty' | 'warm'
type Visit = 'floor' | 'signedOut' | 'signedIn'

const median = (values: number[]) => {
  const sorted = [...values].sort((a, b) => a - b)
  return sorted[Math.floor(sorted.length / 2)] ?? NaN
}

interface Figure {
  name: string
  value: number
  unit: '×' | 'ms' | 'KB' | ''
  /** The highest value that is good enough. */
  goal?: number
  detail?: string
}
const figures: Figure[] = []
const note = (figure: Figure) => {
  figures.push(figure)
  const held = figure.goal === undefined ? '       ' : figure.value <= figure.goal ? 'holds  ' : 'MISSED '
  const goal = figure.goal === undefined ? 'reported' : `goal ${figure.goal}${figure.unit}`
  console.log(`${held} ${figure.name}: ${round(figure.value)}${figure.unit} (${goal})${detail(figure)}`)
}
const detail = (figure: Figure) => (figure.detail ? `  ${figure.detail}` : '')
const round = (value: number) => Math.round(value * 100) / 100

async function slowPage(context: BrowserContext, wanted: Wanted) {
  const page = await context.newPage()
  const session = await context.newCDPSession(page)
  await session.send('Emulation.setCPUThrottlingRate', { rate: slowdown })
  await page.addInitScript(watch, wanted)
  return { page, session }
}

/** Opens the address in a page of its own, until the wanted control can be pressed. */
async function open(context: BrowserContext, url: string, wanted: Wanted, cache: Cache) {
  const { page, session } = await slowPage(context, wanted)
  if (cache === 'empty') await session.send('Network.clearBrowserCache')
  await page.goto(url)
  await page.waitForFunction(() => window.probe.ready !== undefined, undefined, { timeout: 60_000 })
  const opening = await page.evaluate((): Opening => {
    const ready = window.probe.ready ?? NaN
    const loaded = performance.getEntriesByType('resource').filter((entry) => entry.startTime <= ready)
    const scripts = (loaded as PerformanceResourceTiming[]).filter(({ name }) => /\.js(\?|$)/.test(name))
    return {
      content: performance.getEntriesByName('first-contentful-paint')[0]?.startTime ?? ready,
      ready,
      script: scripts.reduce((sum, { encodedBodySize }) => sum + encodedBodySize, 0) / 1024,
      requests: loaded.length + 1, // The page itself.
    }
  })
  return { page, session, opening }
}

/** When the control, or a key instead, was pressed, and how long the page took to answer, both in milliseconds. */
async function press(page: Page, { control }: Wanted, key?: string) {
  if (key) await page.keyboard.press(key)
  else
    await page
      .getByRole('button', { name: new RegExp(control) })
      .first()
      .click()
  await page.waitForFunction(() => window.probe.answered !== undefined)
  const { pressed = NaN, answered = NaN } = await page.evaluate(() => window.probe)
  return { pressed, answer: answered - pressed }
}

async function requestAfter(page: Page, pressed: number) {
  const find = () =>
    performance.getEntriesByType('resource').find(({ name }) => /\/v2\/devices\/\d+$/.test(name))?.startTime
  const sent = await page.waitForFunction(find)
  return Number(await sent.jsonValue()) - pressed
}

async function newPhone(browser: Browser, height = 844) {
  const context = await browser.newContext({ viewport: { width: 390, height }, hasTouch: true })
  // The scripts' compiler names functions by a helper that a page doesn't have.
  await context.addInitScript({ content: 'globalThis.__name = (value) => value' })
  await skipNews(context)
  return context
}

/** Signs Ben in, who has one unit, and skips the tour; the browser context keeps him signed in. */
async function reachDashboard(context: BrowserContext, url: string) {
  const page = await context.newPage()
  await page.goto(url)
  await page.getByRole('button', { name: 'Sign In' }).click()
  await page.getByLabel('Email').fill(residents.ben.email)
  await page.getByLabel('Password', { exact: true }).fill(residents.ben.password)
  await page.getByRole('checkbox', { name: 'Stay Signed In' }).click()
  await page.getByRole('button', { name: 'Sign In' }).click()
  await page.getByRole('button', { name: 'Skip' }).click()
  await page.getByRole('button', { name: 'Skip' }).last().click()
  await page
    .getByRole('button', { name: new RegExp(lockButton.control) })
    .first()
    .waitFor()
  await page.waitForTimeout(2000) // The snapshot is written a moment after the last change.
  return page
}

/**
 * What a page's first tap takes on a scene, on a thermostat's step and on each tab, and a letter of a new scene's name,
 * beside the floor's tap.
 */
async function firstTaps(browser: Browser, floorUrl: string) {
  const platform = await startPlatform({ webRoot })
  arrangeDashboard(platform, 'scenes_list', 'thermostat', 'entry_control')
  // Else each page would begin where the last one has led.
  for (const { id, type } of platform.world.units.flatMap(({ devices }) => devices))
    if (type === 'thermostat') platform.setDevice({ id, conduct: 'silent' })
  const [empty, signedIn] = [await newPhone(browser), await newPhone(browser)]
  await (await reachDashboard(signedIn, platform.url)).close()
  const answers: Record<string, number[]> = {}
  for (let turn = 0; turn <= rounds; turn += 1) {
    const measure = async (name: string, page: Page, wanted: Wanted, key?: string) => {
      await page.waitForTimeout(500)
      await page.evaluate(watch, wanted)
      const { answer } = await press(page, wanted, key)
      if (turn > 0) (answers[name] ??= []).push(answer)
    }
    const type = async (name: string, page: Page) => {
      await page.locator('input').last().focus()
      await measure(`${name}'s first letter`, page, { control: '' }, 'T')
      await page.keyboard.type('ea ', { delay: 50 })
      // Each waits for the next frame, for anything up to 17 ms: the median of a few says little.
      for (const letter of 'time for cakes!') await measure(`${name}'s letter`, page, { control: '' }, letter)
    }
    for (const [name, context, url, wanted] of [
      ['floor', empty, floorUrl, floorButton],
      ['scene', signedIn, platform.url, sceneButton],
      ['step', signedIn, platform.url, stepButton],
    ] as const) {
      const { page } = await open(context, url, { control: wanted.control }, 'warm')
      await measure(name, page, wanted)
      if (name === 'floor') await type(name, page)
      await page.close()
    }
    for (const [moment, pause] of Object.entries(moments)) {
      const { page } = await open(signedIn, platform.url, { control: lockButton.control }, 'warm')
      await page.waitForTimeout(pause)
      for (const [name, answer] of Object.entries(tabs))
        await measure(`${name}, ${moment}`, page, { control: `^${name}, tab`, answer })
      if (pause > 0) {
        await page.evaluate(go, { name: 'CreateScene' })
        await type('editor', page)
      }
      await page.close()
    }
  }
  await Promise.all([empty.close(), signedIn.close(), platform.close()])
  const taken = (name: string) => median(answers[name] ?? [])
  const against = (name: string, floor = 'floor') => ({
    value: taken(name) / taken(floor),
    unit: '×' as const,
    detail: `${Math.round(taken(name))} against ${Math.round(taken(floor))} ms`,
  })
  return { taken, against }
}

/** What the first opening of each screen above the tabs takes, against its second. */
async function firstOpenings(browser: Browser) {
  const platform = await startPlatform({ webRoot })
  arrangeDashboard(platform, 'entry_control')
  const context = await newPhone(browser)
  await context.addInitScript({ content: `window.go = ${go}` })
  await (await reachDashboard(context, platform.url)).close()
  const { page } = await open(context, platform.url, { control: lockButton.control }, 'warm')
  await page.waitForTimeout(settling)
  const taken: Record<'first' | 'second', number>[] = []
  for (const [name, params] of Object.entries(screens)) {
    const take = async () => {
      const time = await page.evaluate(openScreen, { name, params })
      await page.waitForTimeout(300)
      await page.evaluate(go, {})
      await page.waitForTimeout(300)
      return time
    }
    const [first, second] = [await take(), await take()]
    if (first && second) taken.push({ first, second })
  }
  await context.close()
  await platform.close()
  if (taken.length < Object.keys(screens).length - 3) throw new Error(`Only ${taken.length} screens have opened.`)
  const [first, second] = [median(taken.map(({ first }) => first)), median(taken.map(({ second }) => second))]
  return {
    value: median(taken.map(({ first, second }) => first / second)),
    detail: `${Math.round(first)} against ${Math.round(second)} ms`,
  }
}

/** What 19 of 20 frames stay within while a thousand entries of a door's activity scroll by, in milliseconds. */
async function longFeed(browser: Browser) {
  const platform = await startPlatform({ webRoot })
  arrangeDashboard(platform, 'entry_control')
  const home = platform.world.units.find(({ id }) => id === units.everything)
  const entry = home?.activity.find(({ device_id }) => device_id === screens.DeviceActivityFeed.id)
  if (!home || !entry) throw new Error('The lock has done nothing.')
  home.activity = Array.from({ length: 1000 }, (_, index) => ({
    ...entry,
    id: index,
    description: index === 999 ? 'The oldest' : 'Another',
  }))
  const context = await newPhone(browser)
  await (await reachDashboard(context, platform.url)).close()
  const { page } = await open(context, platform.url, { control: lockButton.control }, 'warm')
  await page.evaluate(go, { name: 'DeviceActivityFeed', params: screens.DeviceActivityFeed })
  await page.getByText('Another').first().waitFor()
  const frames = await page.evaluate(scrollTo, 'The oldest')
  await context.close()
  await platform.close()
  const sorted = frames.sort((a, b) => a - b)
  return { value: sorted[Math.floor(sorted.length * 0.95)] ?? NaN, detail: `${frames.length} frames` }
}

/** Counts the cards in which anything drew when one lock was turned by hand, in a home with twelve devices. */
async function cardsRedrawn(browser: Browser) {
  const platform = await startPlatform({ webRoot, devices: 12 })
  const context = await newPhone(browser, 6000)
  await context.addInitScript(watchDrawing)
  const page = await reachDashboard(context, platform.url)
  const lock = platform.world.units[0]?.devices.find(({ type }) => type === 'entry_control')
  if (!lock) throw new Error('The home has no lock.')
  await page.evaluate(() => window.drawn.splice(0))
  platform.changeAtDevice({ id: lock.id, attributes: [{ name: 'locked', state: 'false' }] })
  await page.getByText('Unlocked', { exact: true }).first().waitFor()
  await page.waitForTimeout(1000)
  const redrawn = await page.evaluate(() => {
    const cards = [...document.querySelectorAll('[role=group]')]
    return { cards: cards.length, redrawn: cards.filter((card) => window.drawn.some((at) => card.contains(at))).length }
  })
  await context.close()
  await platform.close()
  if (redrawn.cards < 10) throw new Error(`Only ${redrawn.cards} cards are on the dashboard.`)
  return redrawn.redrawn
}

/** Until the first card, with a long dashboard and a short one. */
async function manyDevices(browser: Browser) {
  const homes = await Promise.all(
    [200, 10].map(async (devices) => {
      const platform = await startPlatform({ webRoot, devices })
      const context = await newPhone(browser)
      await (await reachDashboard(context, platform.url)).close()
      return { platform, context, times: [] as number[] }
    }),
  )
  for (let turn = 0; turn < rounds; turn += 1)
    for (const { platform, context, times } of homes) {
      const { page, opening } = await open(context, platform.url, lockButton, 'warm')
      times.push(opening.ready)
      await page.close()
    }
  await Promise.all(homes.map(({ platform, context }) => Promise.all([platform.close(), context.close()])))
  const [many = NaN, few = NaN] = homes.map(({ times }) => median(times))
  return { value: many / few, detail: `${Math.round(many)} against ${Math.round(few)} ms` }
}

/**
 * The dashboard a while after the start, and how to ask what its page holds, in MB. In a browser of its own that compiles
 * nothing: what it compiles grows with every round for a while, and isn't the app's.
 */
async function restingDashboard({ isEverIdle = true } = {}) {
  const platform = await startPlatform({ webRoot })
  arrangeDashboard(platform, 'entry_control')
  const browser = await playwright.launch({ executablePath: chromium(), args: ['--js-flags=--jitless'] })
  const context = await newPhone(browser)
  // The app loads its screens ahead while the browser is idle, and otherwise each of them when it is opened.
  if (!isEverIdle) await context.addInitScript(() => Object.assign(window, { requestIdleCallback: () => 0 }))
  const page = await reachDashboard(context, platform.url)
  const session = await context.newCDPSession(page)
  const held = async () => {
    await page.waitForTimeout(1000) // What the last screen still has to tidy up.
    await session.send('HeapProfiler.collectGarbage')
    return (await session.send('Runtime.getHeapUsage')).usedSize / 1024 / 1024
  }
  await page.reload()
  await page
    .getByRole('button', { name: new RegExp(lockButton.control) })
    .first()
    .waitFor()
  await page.waitForTimeout(settling)
  return { page, held, close: () => Promise.all([browser.close(), platform.close()]) }
}

/** What loading ahead adds, and many rounds against few: through the tabs and one screen above them, then through every one. */
async function memory() {
  const idle = await restingDashboard({ isEverIdle: false })
  const withoutAhead = await idle.held()
  await idle.close()

  const { page, held, close } = await restingDashboard()
  const withAhead = await held()
  const atRest = { value: withAhead / withoutAhead, detail: `${round(withAhead)} against ${round(withoutAhead)} MB` }
  const growth = async (few: number, many: number, visit: () => Promise<void>) => {
    const sizes: number[] = []
    for (let turn = 1; turn <= many; turn += 1) {
      await visit()
      if (turn === few || turn === many) sizes.push(await held())
    }
    const [early = NaN, late = NaN] = sizes
    return { value: late / early, detail: `${round(late)} against ${round(early)} MB` }
  }

  const tabButtons = page.getByRole('button', { name: /, tab, \d/ })
  const afterTabs = await growth(5, 50, async () => {
    for (const tab of await tabButtons.all()) await tab.click()
    await tabButtons.first().click()
    await page.getByRole('button', { name: 'Notifications' }).click()
    await page.getByRole('button', { name: 'Go back' }).click()
  })
  const afterScreens = await growth(1, 4, async () => {
    for (const [name, params] of Object.entries(screens)) {
      await page.evaluate(go, { name, params })
      await page.waitForTimeout(200)
      await page.evaluate(go, {})
    }
  })
  await close()
  return { atRest, tabs: afterTabs, screens: afterScreens }
}

const buildFloor = (folder: string) =>
  expo(['export', '--output-dir', folder, '--platform', 'web', '--platform', 'android'], join(root, 'bench/floor'))

const bytecodeSize = (folder: string) => {
  const scripts = join(folder, '_expo/static/js/android')
  return readdirSync(scripts).reduce((sum, name) => sum + statSync(join(scripts, name)).size, 0) / 1024
}

interface Apps {
  browser: Browser
  floorUrl: string
  floorRoot: string
}

/** What can be measured alone: `npm run bench -- taps memory`. */
const parts: Record<string, (apps: Apps) => Promise<void>> = {
  start: measureStart,
  taps: measureTaps,
  screens: measureScreens,
  drawing: measureDrawing,
  memory: measureMemory,
  size: measureSize,
}

async function measureStart({ browser, floorUrl }: Apps) {
  const platform = await startPlatform({ webRoot })
  arrangeDashboard(platform, 'entry_control')
  const floorContext = await newPhone(browser)
  const signedOut = await newPhone(browser)
  const signedIn = await newPhone(browser)
  await reachDashboard(signedIn, platform.url)

  const runs: Record<Visit, Record<Cache, Opening>[]> = { floor: [], signedOut: [], signedIn: [] }
  const answers = { floor: [] as number[], lock: [] as number[], request: [] as number[] }
  for (let turn = 0; turn <= rounds; turn += 1) {
    const kept = turn > 0 // The first turn warms up the machine.
    for (const [name, context, url, wanted] of [
      ['floor', floorContext, floorUrl, floorButton],
      ['signedOut', signedOut, platform.url, signInButton],
      ['signedIn', signedIn, platform.url, lockButton],
    ] as const) {
      const openings = {} as Record<Cache, Opening>
      for (const cache of ['empty', 'warm'] as const) {
        const { page, opening } = await open(context, url, wanted, cache)
        openings[cache] = opening
        if (cache === 'warm' && wanted.answer) {
          await page.waitForTimeout(500)
          const { pressed, answer } = await press(page, wanted)
          if (kept) answers[name === 'floor' ? 'floor' : 'lock'].push(answer)
          if (kept && name === 'signedIn') answers.request.push((await requestAfter(page, pressed)) - debounce)
          if (name === 'signedIn') await page.getByText('Locked', { exact: true }).first().waitFor()
        }
        await page.close()
      }
      if (kept) runs[name].push(openings)
    }
  }

  const figure = (visit: Visit, cache: Cache, key: keyof Opening) => median(runs[visit].map((run) => run[cache][key]))
  for (const cache of ['empty', 'warm'] as const) {
    const against = (visit: Visit, key: keyof Opening) => ({
      value: figure(visit, cache, key) / figure('floor', cache, key),
      unit: '×' as const,
      detail: `${Math.round(figure(visit, cache, key))} against ${Math.round(figure('floor', cache, key))}`,
    })
    note({ name: `first content, ${cache} cache`, goal: 1, ...against('signedOut', 'content') })
    note({ name: `signed out, until "Sign In", ${cache} cache`, goal: 1.5, ...against('signedOut', 'ready') })
    note({ name: `signed in, until the lock's card, ${cache} cache`, goal: 2, ...against('signedIn', 'ready') })
    if (cache === 'empty') note({ name: 'script, compressed', goal: 1.6, ...against('signedOut', 'script') })
  }
  const requests = figure('signedOut', 'empty', 'requests')
  note({ name: 'requests until "Sign In"', value: requests, unit: '', goal: 10 })
  const [answer, floorAnswer] = [median(answers.lock), median(answers.floor)]
  const answerDetail = `${Math.round(answer)} against ${Math.round(floorAnswer)} ms`
  note({
    name: 'from the tap to "Locking..."',
    value: answer / floorAnswer,
    unit: '×',
    goal: 1.3,
    detail: answerDetail,
  })
  note({
    name: 'from the tap to the request, beyond the debounce',
    value: median(answers.request),
    unit: 'ms',
    goal: 100,
  })

  await Promise.all([floorContext.close(), signedOut.close(), signedIn.close(), platform.close()])
}

async function measureTaps({ browser, floorUrl }: Apps) {
  const taps = await firstTaps(browser, floorUrl)
  note({ name: 'from the tap on a scene to its screen', goal: 10, ...taps.against('scene') })
  note({ name: "from the tap to a thermostat's next degree", goal: 2, ...taps.against('step') })
  note({
    name: "from the key to a letter of a scene's name",
    goal: 1.3,
    ...taps.against("editor's letter", "floor's letter"),
  })
  note({ name: 'from the key to its first letter', ...taps.against("editor's first letter", "floor's first letter") })
  for (const name of Object.keys(tabs)) {
    const isHome = name === 'Smart Home'
    // Right at the start a tap may take as long as it did when no screen was loaded ahead.
    for (const [moment, goal] of Object.entries({
      'right at the start': isHome ? 55 : 20,
      'ten seconds later': isHome ? 20 : 10,
    }))
      note({
        name: `from the first tap on "${name}" to its content, ${moment}`,
        goal,
        ...taps.against(`${name}, ${moment}`),
      })
  }
}

async function measureScreens({ browser }: Apps) {
  note({ name: "a screen's first opening against its second", unit: '×', goal: 2, ...(await firstOpenings(browser)) })
}

async function measureDrawing({ browser }: Apps) {
  note({ name: 'cards redrawn by one push', value: await cardsRedrawn(browser), unit: '', goal: 1 })
  note({ name: 'dashboard with 200 devices against 10', unit: '×', goal: 1.3, ...(await manyDevices(browser)) })
  note({ name: 'a frame while a feed of 1000 entries scrolls', unit: 'ms', ...(await longFeed(browser)) })
}

async function measureMemory() {
  const held = await memory()
  note({
    name: 'memory ten seconds after the start, against screens that load when they are opened',
    unit: '×',
    goal: 1.15,
    ...held.atRest,
  })
  note({ name: 'memory after 50 rounds against 5', unit: '×', goal: 1.1, ...held.tabs })
  note({ name: 'memory after 4 rounds through every screen against 1', unit: '×', goal: 1.1, ...held.screens })
}

async function measureSize({ floorRoot }: Apps) {
  const phone = join(floorRoot, '../phone')
  await buildPhones(['android'], phone)
  const [app, least] = [bytecodeSize(phone), bytecodeSize(floorRoot)]
  const sizes = `${Math.round(app)} against ${Math.round(least)} KB`
  note({ name: 'Hermes bytecode for Android', value: app / least, unit: '×', detail: sizes })
}

async function main() {
  const chosen = process.argv.slice(2)
  const unknown = chosen.filter((name) => !(name in parts))
  if (unknown.length) throw new Error(`There is no part "${unknown.join()}", only ${Object.keys(parts).join(', ')}.`)
  const scratch = mkdtempSync(join(tmpdir(), 'habitra-bench-'))
  const floorRoot = join(scratch, 'floor')
  console.log('Building both apps…')
  await buildWeb()
  await buildFloor(floorRoot)
  const floor = await startPlatform({ webRoot: floorRoot })
  const browser = await playwright.launch({ executablePath: chromium() })
  for (const [name, measure] of Object.entries(parts))
    if (!chosen.length || chosen.includes(name)) await measure({ browser, floorUrl: floor.url, floorRoot })

  mkdirSync(join(root, 'build'), { recursive: true })
  writeFileSync(join(root, 'build/bench.json'), `${JSON.stringify({ rounds, figures }, undefined, 2)}\n`)
  await browser.close()
  await floor.close()
  rmSync(scratch, { recursive: true, force: true })
}

void main()
