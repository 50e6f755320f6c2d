import type { Page } from '@playwright/test'
import { residents, units } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { button, card, shownText } from './find'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'
import { drag, swipeLeft } from './touch'

// The flows provoke refused requests and the loss of the network.
test.use({ expectedErrors: [/status of [45]|ERR_INTERNET_DISCONNECTED/] })

const home = units.everything
const [LOCK, LAMP] = [2001, 2004]

const smartHome = (page: Page) => page.getByRole('button', { name: 'Smart Home, tab' })
const openPage = (page: Page, name: string) => page.getByRole('tab', { name }).click()

async function open(page: Page, name: string) {
  await openSignedIn(page, residents.ben)
  await smartHome(page).click()
  await openPage(page, name)
}

test('every device with a card is listed, before the cameras, and a tap works there', async ({ page, platform }) => {
  platform.setDevice({ id: LAMP, type: 'window_opener' as never })
  await open(page, 'Devices')
  // The door has a lock and a doorbell.
  await expect(card(page, 'Front Door')).toHaveCount(2)
  await expect(page.getByRole('group')).toHaveCount(7 + 2)
  await button(page, 'Unlock').tap()
  await expect(card(page, 'Front Door').first().getByText('Unlocked', { exact: true })).toBeVisible()
  expect(platform.received({ on: `PATCH /v2/devices/${LOCK}` })).toHaveLength(1)
})

test('devices that cannot be read are asked for again, and missing ones are told from none', async ({
  page,
  platform,
}) => {
  const none = page.getByText('No Devices Found')
  platform.addFault({ on: 'GET /v3/units/*/devices', status: 429 })
  await open(page, 'Devices')
  await expect(button(page, 'Try again')).toBeVisible({ timeout: 30_000 })
  await expect(none).toHaveCount(0)
  for (const unit of platform.world.units) Object.assign(unit, { devices: [], cameras: [] })
  platform.clearFaults()
  await button(page, 'Try again').click()
  await expect(none).toBeVisible()
})

test('the page of the hub tells how it is connected, and how many devices it reaches', async ({ page, platform }) => {
  platform.setUnit({ id: home, community: { iot_wifi_enabled: false } })
  platform.setDevice({ id: LAMP, online: false })
  const cases = [
    [{ connection: 'wifi', connection_info: 'Juniper' }, 'Juniper'],
    [{ connection: 'wifi', connection_info: 'null' }, 'WiFi'],
    [{ connection: 'ethernet' }, 'Ethernet'],
    [{ connection: 'mobile' }, 'Cellular'],
    [{ connection: 'wifi', model: 'virtual' }, 'Virtual Hub'],
  ] as const
  await open(page, 'Hub')
  for (const [hub, title] of cases) {
    platform.setHub({ unit_id: home, ...hub })
    await expect(page.getByText(title, { exact: true })).toBeVisible()
    await expect(page.getByText('7 Devices Online')).toBeVisible()
    await expect(page.getByText('1 Device Offline')).toBeVisible()
  }
  platform.setHub({ unit_id: home, model: 'tavro', connection: 'satellite' })
  await expect(page.getByText('Virtual Hub', { exact: true })).toBeHidden()
  await expect(page.getByText('Connected', { exact: true })).toBeVisible()
  await expect(page.getByText('7 Devices Online')).toBeVisible()
  platform.setHub({ unit_id: home, model: 'tavro', connection: 'mobile' })
  await button(page, 'Connect to Network').tap()
  await expect(page.getByText(/^Connect to a network for/)).toBeVisible()

  // The longest names of the pages, in the narrowest window.
  await page.evaluate(() => localStorage.setItem('debugSpanish', 'true'))
  await page.setViewportSize({ width: 360, height: 780 })
  await page.reload()
  await page.getByRole('button', { name: 'Hogar Inteligente' }).click()
  await expect(page.getByRole('tab', { name: 'Hub' })).toBeInViewport({ ratio: 1 })
})

test('a hub that is offline says so only once it was asked, and leads to support', async ({ page, platform }) => {
  platform.setHub({ unit_id: home, online: false })
  platform.setUnit({ id: home, features: { intercom_chat_enabled: false } })
  platform.addFault({ on: 'GET /v2/hubs/*', status: 429 })
  await open(page, 'Hub')
  await expect(button(page, 'Try again')).toBeVisible({ timeout: 30_000 })
  await expect(page.getByText('Hub Offline')).toHaveCount(0)
  platform.clearFaults()
  await button(page, 'Try again').click()
  await expect(page.getByText('Hub Offline')).toBeVisible()
  // Without support chat there are no articles.
  await button(page, 'Troubleshoot').tap()
  await page.getByRole('button', { name: 'Contact Us' }).click()
  await button(page, 'Go back').click()
  await button(page, 'Go back').click()
  await openPage(page, 'Automations')
  await button(page, 'Press to play Good Night scene').tap()
  await expect(page.getByText('Not available while Hub offline')).toBeVisible()
})

test('a reboot that was announced can be had at once, and is forgotten only then', async ({ page, platform }) => {
  const announce = () =>
    page.evaluate((data) => window.phone?.raise?.('push.notification', data), {
      unit_id: String(home),
      resident_notification_id: '1',
      event_type: 'resolve_stuck_codes',
      hub_reboot_date: new Date(Date.now() + 3_600_000).toISOString(),
    })
  const reboot = 'POST /v2/units/*/reboot'
  const banner = page.getByText('Hub Reboot Required')
  await openSignedIn(page, residents.ben)
  await expect(smartHome(page)).toBeVisible()
  await announce()
  await expect(banner).toBeVisible()
  await expectAccessible(page)
  platform.addFault({ on: reboot, status: 500, times: 1 })
  await button(page, 'Reboot Now').tap()
  await expect(page.getByText('Error rebooting Hub')).toBeVisible()
  await page.reload()
  await smartHome(page).click()
  await openPage(page, 'Hub')

  platform.addFault({ on: reboot, delay: 1000, times: 1 })
  await button(page, 'Reboot Now').tap()
  await button(page, 'Reboot Now').tap()
  await expect(banner).toBeHidden()
  expect(platform.received({ on: reboot }).map(({ query }) => query)).toEqual([
    { minutes_in_future: '15' },
    { minutes_in_future: '15' },
  ])

  await announce()
  await button(page, 'Dismiss').tap()
  await expect(banner).toBeHidden()
  await page.reload()
  await smartHome(page).click()
  await openPage(page, 'Hub')
  await expect(page.getByText('Hub Status')).toBeVisible()
  await expect(banner).toHaveCount(0)
})

test('scenes are played, changed and made from their page, by the keyboard too', async ({
  page,
  context,
  platform,
}) => {
  // White could hardly be read on it.
  for (const { scenes } of platform.world.units) scenes.forEach((scene) => (scene.color = '#FF9233'))
  await open(page, 'Automations')
  await expectAccessible(page)
  // The devices' page lies beside this one.
  await page.getByRole('tab', { name: 'Hub' }).focus()
  await page.keyboard.press('Tab')
  await expect(button(page, 'Press to play Good Night scene')).toBeFocused()
  await page.keyboard.press('Enter')
  await expect(page.getByRole('heading', { name: 'Playing Good Night' })).toBeVisible()
  await expect(page.getByRole('heading', { name: 'Playing Good Night' })).toBeHidden()
  await page.keyboard.press('Tab')
  await expect(button(page, 'Press to edit Good Night scene')).toBeFocused()
  await page.keyboard.press('Enter')
  await expect(button(page, 'Delete this Scene')).toBeVisible()
  await page.goBack()
  await button(page, 'Add new Scene or Automation').press('Enter')
  await page.getByRole('menuitem', { name: 'Scene' }).press('Enter')
  await expect(page.getByRole('textbox')).toBeVisible()
  await page.goBack()

  await context.setOffline(true)
  await expect(shownText(page, "You're offline")).toBeVisible()
  const addScene = page.getByRole('menuitem', { name: 'Scene' })
  for (const name of [
    'Press to play Good Night scene',
    'Press to edit Good Night scene',
    'Add new Scene or Automation',
  ]) {
    await button(page, name).tap()
    if (name.startsWith('Add')) await addScene.tap()
    await expect(page.getByText('Not available while offline')).toBeVisible()
    await button(page, 'Dismiss').last().tap()
    await expect(page.getByText('Not available while offline')).toBeHidden()
  }
  expect(platform.received({ on: 'POST /v2/units/*/scenes/*/execute' })).toHaveLength(1)
})

test('on a narrow phone a scene keeps its name inside its card', async ({ page }) => {
  await page.setViewportSize({ width: 277, height: 560 })
  await open(page, 'Automations')
  const scene = button(page, 'Press to play Good Night scene')
  const [card, name] = await Promise.all([scene.boundingBox(), scene.getByText('Good Night').boundingBox()])
  expect(Number(name?.y) + Number(name?.height)).toBeLessThan(Number(card?.y) + Number(card?.height))
})

test('a page below the tabs stays in its place when something in it is brought into view', async ({ page }) => {
  await open(page, 'Devices')
  const menu = button(page, 'Bedroom Lamp Menu')
  const getLeft = async () => (await menu.boundingBox())?.x
  const before = await getLeft()
  await menu.evaluate((element) => element.scrollIntoView({ inline: 'center' }))
  expect(await getLeft()).toBe(before)
})

test('the pages below the tabs follow a finger, swipe after swipe', async ({ page }) => {
  await open(page, 'Devices')
  await expect(card(page, 'Front Door').first()).toBeVisible()
  // Only a browser with windows then tells of the finger's way so late that the page stays.
  await page.evaluate(() => addEventListener('pointercancel', () => console.error('The browser scrolls by the swipe')))
  for (const name of ['Automations', 'Hub']) {
    await swipeLeft(page)
    await expect(page.getByRole('tab', { name, selected: true })).toBeVisible()
  }
})

test('a finger dims a lamp down, and scrolls the page from an automation', async ({ page, platform }) => {
  const unit = platform.world.units.find(({ id }) => id === home)
  const [automation] = unit?.automations ?? []
  if (!unit || !automation) throw new Error('The home has no automation')
  for (let id = 9001; id < 9009; id++) unit.automations.push({ ...automation, id })
  await open(page, 'Devices')
  const lamp = page.getByRole('slider', { name: 'Bedroom Lamp' })
  const { x, y, width, height } = (await lamp.boundingBox()) ?? { x: NaN, y: NaN, width: NaN, height: NaN }
  await drag(page, { x: x + width * 0.9, y: y + height / 2 }, { x: -width * 0.7 })
  await expect(lamp).toHaveAttribute('aria-valuenow', '20')

  await openPage(page, 'Automations')
  const last = page.getByText(automation.name ?? '').last()
  await expect(last).not.toBeInViewport()
  await drag(page, { x: 120, y: 600 }, { y: -500 })
  await drag(page, { x: 120, y: 600 }, { y: -500 })
  await expect(last).toBeInViewport()
})

test('a home without scenes offers to make the first one', async ({ page, platform }) => {
  for (const unit of platform.world.units) unit.scenes = []
  await open(page, 'Automations')
  await page.getByRole('button', { name: 'No Scenes set up yet' }).tap()
  await expect(page.getByRole('textbox')).toBeVisible()
})

test('a link leads to the scenes, also before the devices are there', async ({ page, platform }) => {
  platform.addFault({ on: 'GET /v3/units/*/devices', delay: 2000 })
  await openSignedIn(page, residents.ben)
  await expect(smartHome(page)).toBeVisible()
  await page.evaluate(() => window.phone?.raise?.('links.opened', 'habitra://scenes'))
  await expect(button(page, 'Press to play Good Night scene')).toBeVisible()
})

test('the title makes room as soon as a page is scrolled, also on the first visit', async ({ page, platform }) => {
  const [scene] = platform.world.units.flatMap(({ scenes }) => scenes)
  if (!scene) throw new Error('No unit has scenes')
  for (const { scenes } of platform.world.units)
    scenes.push(...Array.from({ length: 20 }, (_, id) => ({ ...scene, id })))
  await open(page, 'Automations')
  const tab = page.getByRole('tab', { name: 'Automations' })
  const before = await tab.boundingBox()
  await button(page, 'Press to play Movie Time scene').hover()
  await page.mouse.wheel(0, 300)
  await expect.poll(async () => (await tab.boundingBox())?.y).toBeLessThan(before?.y ?? 0)
})
