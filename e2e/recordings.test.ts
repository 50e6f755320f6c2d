import type { Page } from '@playwright/test'
import { residents, units } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

const RECORDING = 'GET /v1/ring/dings/*/recording'

test.use({ expectedErrors: [/status of (404|429|500)/] })

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true })
const event = (page: Page) => button(page, /[AP]M.*Front Door.*Ring$/)
const film = (page: Page) => page.locator('video')

async function openCamera(page: Page) {
  await openSignedIn(page, residents.ben)
  await button(page, 'Smart Home, tab').press('Enter')
  const card = page.getByRole('group', { name: 'Front Door' }).filter({ has: button(page, 'Live View') })
  await card.getByRole('button', { name: 'Activity Feed' }).press('Enter')
  await expect(page.getByText('Battery: 88%')).toBeVisible()
}

test('what a camera has recorded stands by days and plays until the resident leaves', async ({ page }) => {
  await openCamera(page)
  await expect(page.getByText('Ring subscription required to view')).toBeVisible()
  await expectAccessible(page)

  await event(page).press('Enter')
  await expect(page.getByRole('main', { name: 'Recording' })).toBeFocused()
  const time = () => film(page).evaluate((player: HTMLVideoElement) => player.currentTime)
  await expect.poll(time).toBeGreaterThan(0.5)
  await expectAccessible(page)
  const player = await film(page).elementHandle()
  await page.keyboard.press('Escape')
  await expect(film(page)).toBeHidden()
  expect(await player?.evaluate((element) => (element as HTMLVideoElement).paused)).toBe(true)

  // The camera's own button to go back then stands under the pointer.
  await event(page).press('Enter')
  await expect(film(page)).toBeVisible()
  await button(page, 'Go back').last().dblclick()
  await expect(film(page)).toBeHidden()
  await expect(event(page)).toBeVisible()
})

test('a recording that cannot be read says so, one that cannot be played closes, and either can be tried again', async ({
  page,
  platform,
}) => {
  await openCamera(page)
  platform.addFault({ on: RECORDING, status: 429 })
  await event(page).click()
  await expect(page.getByText('Error showing recording for this activity')).toBeVisible()
  await expect(event(page)).toBeVisible()
  await button(page, 'Dismiss').click()
  platform.clearFaults()

  const reads = () => platform.received({ on: RECORDING }).length
  const before = reads()
  platform.addFault({ on: RECORDING, status: 200, body: { url: '/api/no-film.mp4' }, times: 1 })
  await event(page).click()
  await expect.poll(reads).toBe(before + 1)
  await expect(film(page)).toBeHidden()
  await event(page).click()
  await expect(film(page)).toBeVisible()
})

test('a recording that has gone says so soon, and so does a camera', async ({ page, platform }) => {
  await openCamera(page)
  platform.world.units.forEach(({ cameras }) => cameras.forEach(({ activity }) => (activity.length = 0)))
  await event(page).click()
  await expect(page.getByText('Error showing recording for this activity')).toBeVisible()

  await page.evaluate(
    (unit_id) => window.phone?.raise?.('push.notification', { unit_id, event_type: 'ring_battery', device_id: '999' }),
    String(units.everything),
  )
  await expect(page.getByText('This no longer exists')).toBeVisible()
})

test('without live pictures the camera says so and stays', async ({ page, platform }) => {
  await openCamera(page)
  platform.addFault({ on: 'GET /v1/ring/ice-servers', status: 500 })
  await button(page, 'Live View').press('Enter')
  await expect(page.getByText('This feature is unavailable due to network connectivity problems.')).toBeVisible()
  await button(page, 'Ok').press('Enter')
  await expect(event(page)).toBeVisible()
})
