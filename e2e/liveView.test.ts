/*
 * Plays live calls to cameras in the browser, with the platform's list of calls as the measure of
 * whether a call stands and whether the resident is heard. The path is sign in, Smart Home, then
 * Live View on the balcony's card. Where microphones are looked at, noteMicrophones has to come
 * before signing in, because its script takes effect only when a page loads. The tests go from a
 * normal call through leaving early and being replaced to the ways in which a call can fail.
 */
import type { Page } from '@playwright/test'
import { residents, units, type Platform } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { expect, test } from './flow'
import { microphones, noteMicrophones } from './microphones'
import { openNotification } from './openNotification'
import { openSignedIn } from './signIn'
import { turn } from './turn'

const START = 'POST /v1/ring/liveview/start'

// The 429 comes from the refused server list and the 500 from the refused start. The microphone is
// granted beforehand so that no prompt holds up a call; one test withdraws it again.
test.use({
  expectedErrors: [/status of (429|500)/],
  permissions: ['microphone'],
  needsMicrophone: true,
})

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true })
const card = (page: Page) => page.getByRole('group', { name: 'Balcony', exact: true })
const picture = (page: Page) => page.locator('video')

async function openLiveView(page: Page) {
  await openSignedIn(page, residents.ben)
  await button(page, 'Smart Home, tab').press('Enter')
  await watch(page)
}
const watch = (page: Page) => card(page).getByRole('button', { name: 'Live View' }).press('Enter')

/**
 * The list is copied afresh at each call, so polls must pass a function: an array kept from before
 * would not show calls that came or went since.
 */
const calls = ({ world }: Platform) => [...world.liveCalls.values()]

test('a camera shows what it sees, and is heard and talked to only while the buttons say so', async ({
  page,
  platform,
}) => {
  await noteMicrophones(page)
  await openLiveView(page)
  const time = () => picture(page).evaluate((player: HTMLVideoElement) => player.currentTime)
  // A video element alone proves little. Its clock passing one second shows that the picture
  // really runs.
  await expect.poll(time).toBeGreaterThan(1)
  await expect(page.getByRole('main', { name: 'Live View' })).toBeFocused()
  const isSilent = () => picture(page).evaluate((player: HTMLVideoElement) => player.muted)
  expect(await isSilent()).toBe(true)
  // A call starts closed in both directions: the player is muted and the platform hears nothing.
  expect(calls(platform).map((call) => [call.deviceId, call.isHeard()])).toEqual([[62, false]])
  await expectAccessible(page)

  await button(page, 'Speaker').press('Enter')
  // The speaker is read once because it switches in the page itself. The microphone is polled,
  // since the platform notices a change only through the call.
  expect(await isSilent()).toBe(false)
  await button(page, 'Microphone').press('Enter')
  await expect.poll(() => calls(platform)[0]?.isHeard()).toBe(true)
  await button(page, 'Microphone').press('Enter')
  await expect.poll(() => calls(platform)[0]?.isHeard()).toBe(false)
  await button(page, 'Microphone').press('Enter')
  await expect.poll(() => calls(platform)[0]?.isHeard()).toBe(true)
  await turn(page, 'hidden')
  await expect.poll(() => calls(platform)[0]?.isHeard()).toBe(false)
  await turn(page, 'visible')
  // Coming back to the app must not reopen the microphone. Had it done so, this press would close
  // it and the next expectation would fail.
  await button(page, 'Microphone').press('Enter')
  await expect.poll(() => calls(platform)[0]?.isHeard()).toBe(true)
  await openNotification(page, units.everything)
  // A screen laid over the live view silences both directions, yet the call stands: it is still
  // first in the list. Back does not switch the microphone on again.
  await expect.poll(() => calls(platform)[0]?.isHeard()).toBe(false)
  expect(await isSilent()).toBe(true)
  await button(page, 'Back').press('Enter')
  await expect(button(page, 'Microphone')).toHaveAttribute('aria-pressed', 'false')

  await button(page, 'Hang up').press('Enter')
  await expect.poll(() => calls(platform)).toEqual([])
  // A single entry means that the microphone was opened once for the whole call, however often the
  // button was pressed.
  expect(await microphones(page)).toEqual(['ended'])
  await expect(card(page)).toBeVisible()
})

test('whoever leaves before the camera answers leaves no call behind', async ({ page, platform }) => {
  await noteMicrophones(page)
  platform.addFault({ on: START, delay: 1500 })
  await openLiveView(page)
  // Leaving makes sense here only once the start is under way, so the request is awaited while its
  // answer is held back for 1.5 seconds.
  await expect.poll(() => platform.received({ on: START }).length).toBe(1)
  await page.goBack()
  await expect(card(page)).toBeVisible()
  expect(await microphones(page)).toEqual(['ended'])
  // The microphone is free at once, but the end is polled for, because the delayed start may still
  // be unanswered. Exactly one end must follow.
  await expect.poll(() => platform.received({ on: 'POST /v1/ring/liveview/end' }).length).toBe(1)
  expect(calls(platform)).toEqual([])
})

test('a ring at another camera takes the place of the live view', async ({ page, platform }) => {
  await noteMicrophones(page)
  await openLiveView(page)
  await expect(picture(page)).toBeVisible()
  await page.evaluate(
    (unit_id) => window.phone?.raise?.('push.notification', { unit_id, event_type: 'ring_ding', device_id: '61' }),
    String(units.everything),
  )
  // Device 62 is being watched when 61 rings. The list holding 61 alone shows both that the new
  // call came and that the old one went.
  await expect.poll(() => calls(platform).map(({ deviceId }) => deviceId)).toEqual([61])
  // Each call opens the microphone for itself: the first has ended and the second is live.
  expect(await microphones(page)).toEqual(['ended', 'live'])
  const read = platform.received({ on: '*mark-read' }).map(({ body }) => body)
  expect(read).toMatchObject([{ custom_data: { device_id: [62] } }, { custom_data: { device_id: [61] } }])
})

test('a call that cannot be had or breaks off says so and is one step back', async ({ page, platform, context }) => {
  const failure = page.getByText('Error starting live view')
  // The card shows that the resident is out of the live view. Dismissing the message keeps it from
  // being taken for that of the next failure.
  const isBack = async () => {
    await expect(card(page)).toBeVisible()
    await button(page, 'Dismiss').click()
  }
  platform.addFault({ on: START, status: 500, times: 1 })
  await openLiveView(page)
  await expect(failure).toBeVisible()

  await watch(page)
  await expect(picture(page)).toBeVisible()
  await expect(failure).toBeHidden()
  // The platform drops the call itself. Looping over a copy means that calls leaving the map do
  // not disturb the loop.
  calls(platform).forEach(({ end }) => end())
  // A broken connection is not noticed at once, hence the long wait.
  await expect(failure).toBeVisible({ timeout: 20_000 })
  await isBack()

  await context.clearPermissions()
  await watch(page)
  await expect(page.getByText('please enable Microphone Permissions')).toBeVisible()
  await isBack()
})

test('without servers for the call, or with unusable ones, it says so', async ({ page, platform }) => {
  const SERVERS = 'GET /v1/ring/ice-servers'
  platform.addFault({ on: SERVERS, status: 429, times: 1 })
  await openLiveView(page)
  await expect(page.getByText('Error starting live view')).toBeVisible()
  // This reply succeeds but is of no use: "nowhere" has no stun or turn scheme, so
  // RTCPeerConnection does not accept it. Without a times limit the fault stays for the rest of
  // the test.
  platform.addFault({ on: SERVERS, status: 200, body: { ice_servers: [{ urls: 'nowhere' }] } })
  await watch(page)
  await expect(page.getByText('Error starting live view')).toBeVisible()
  await expect(card(page)).toBeVisible()
})
