/*
 * Looks at the Community page of the app: the tabs for its features, the way a cancelled
 * reservation leads to the amenities, and the long list of broadcast messages. Slow code, slow
 * replies and failing pages are provoked on purpose, through a held route or through faults of the
 * platform. The tests of the list share openMessages, which fills the home with messages and hands
 * back a function for scrolling to one of them.
 */
import type { Locator, Page } from '@playwright/test'
import { residents, units, type Platform } from '../local-platform'
import { expect, test } from './flow'
import { hasWholeRing } from './hasWholeRing'
import { openSignedIn } from './signIn'

async function openCommunity(page: Page) {
  await openSignedIn(page, residents.ben)
  await page.getByRole('button', { name: 'Community, tab' }).click()
}

test('the community has a tab for each of its features', async ({ page, platform }) => {
  // Holds back the page's code until sendCode is called. The loading sign is thus certain to be
  // seen, however fast the machine. The cast gives the placeholder the type of a function without
  // a result, so that resolve can replace it.
  let sendCode = () => undefined as void
  const sent = new Promise<void>((resolve) => (sendCode = resolve))
  await page.route(/CommunityStack-/, (route) => sent.then(() => route.continue()))
  await openCommunity(page)
  await expect(page.getByRole('progressbar', { name: 'loading' })).toBeVisible()
  sendCode()
  // A list given to toContainText has to occur in this order but may skip elements, which is why
  // Amenities can be missing here and still be expected below.
  await expect(page.getByRole('tab')).toContainText(['Home', 'Broadcast Messages', 'Service Requests', 'Packages'])
  await page.getByRole('tab', { name: 'Service Requests' }).click()
  await expect(page.getByRole('tab', { name: 'Service Requests' })).toHaveAttribute('aria-selected', 'true')

  const packages = page.getByRole('tab', { name: 'Packages' })
  // From Service Requests the arrow goes to Amenities, then to Packages, and from there around to
  // Home. Packages must be scrolled into view completely, or its focus ring would be cut off.
  await page.keyboard.press('ArrowRight')
  await expect(page.getByRole('tab', { name: 'Amenities' })).toBeFocused()
  await page.keyboard.press('ArrowRight')
  await expect(packages).toBeFocused()
  await expect(packages).toBeInViewport({ ratio: 1 })
  expect(await hasWholeRing(page)).toBe(true)
  await page.keyboard.press('ArrowRight')
  await expect(page.getByRole('tab', { name: 'Home' })).toBeFocused()

  // With these features turned off Home would be the sole tab left, so no tabs are shown, just the
  // heading.
  const none = {
    amenities_enabled: false,
    broadcast_messages_enabled: false,
    service_requests_enabled: false,
    packages_enabled: false,
  }
  platform.setUnit({ id: units.everything, features: none })
  await page.reload()
  await page.getByRole('button', { name: 'Community, tab' }).click()
  await expect(page.getByRole('heading', { name: 'Community' }).last()).toBeVisible()
  await expect(page.getByRole('tab')).toHaveCount(0)
})

test('who is sent to the amenities ends there, however late they come, and is not pulled away from elsewhere', async ({
  page,
  platform,
}) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  const amenities = page.getByRole('tab', { name: 'Amenities' })
  // Five seconds are enough to leave the page before the amenities are known.
  platform.addFault({ on: 'GET /v3/units/*/amenities', delay: 5000 })
  await openSignedIn(page, residents.ben)
  await expect(button(/^Dashboard, tab/)).toBeVisible()
  // Runs inside the browser, where window.phone stands for the device, and raises a push
  // notification there. The unit's id is handed over as an argument because the function can't see
  // the test's variables.
  await page.evaluate((unit_id) => {
    const about = { event_type: 'amenity_reservation_upcoming', reservation_id: 'reservation-1' }
    window.phone?.raise?.('push.notification', { unit_id, resident_notification_id: '1', ...about })
  }, String(units.everything))
  await button('Cancel Reservation').click()
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel Reservation' }).click()
  await expect(page.getByRole('tab', { name: 'Home' })).toBeVisible()
  await expect(amenities).toHaveCount(0)

  // Leaves while the amenities are still loading. What was asked for must then not pull the
  // resident back from the dashboard.
  await button(/^Dashboard, tab/).click()
  // The tab has now arrived on the page behind, which is why hidden elements are included. The
  // half second after it gives an unwanted jump time to happen.
  await expect(page.getByRole('tab', { name: 'Amenities', includeHidden: true })).toBeAttached()
  await page.waitForTimeout(500)
  await expect(amenities).toBeHidden()
  await button(/^Community, tab/).click()
  await expect(amenities).toHaveAttribute('aria-selected', 'true')
})

const MESSAGES = 'GET /v2/units/*/broadcast-messages'

/** 101 messages, a page and one more. */
async function openMessages(page: Page, platform: Platform) {
  const home = platform.world.units.find(({ id }) => id === units.everything)
  const [message] = home?.broadcasts ?? []
  if (!home || !message) throw new Error('The home has no messages')
  // Copies a message of the home, giving it the id and number of its position, 0 to 100. The full
  // stop after the number keeps No. 1. apart from No. 10. and No. 100.
  const create = (_: unknown, index: number) => ({
    ...message,
    message_id: `${index}`,
    subject: { en: `No. ${index}.` },
  })
  home.broadcasts = Array.from({ length: 101 }, create)
  await openCommunity(page)
  await page.getByRole('tab', { name: 'Broadcast Messages' }).click()
  // The wheel acts on what lies under the mouse, so the mouse has to rest on the list before the
  // scrolling.
  await page.getByRole('button', { name: /No\. 1\./ }).hover()
  // Turns the wheel again and again until the target is in view. One turn is not enough, since the
  // list grows as further messages arrive.
  return async (target: Locator) => {
    await expect(async () => {
      await page.mouse.wheel(0, 5000)
      await expect(target).toBeInViewport({ timeout: 100 })
    }).toPass()
  }
}
/**
 * Counting from 0, this is the 101st message and the first that needs the second page.
 */
const lastMessage = (page: Page) => page.getByRole('button', { name: /No\. 100\./ })

test('the messages of the community come page by page, and unread ones are marked', async ({ page, platform }) => {
  // Refers to the message with the id 1, so that one is marked as unread and number 0 is not.
  platform.addNotification({
    resident_id: residents.ben.id,
    unit_id: units.everything,
    event_type: 'broadcast-message-create',
    custom_data: { broadcast_message_id: '1' },
  })
  const scrollTo = await openMessages(page, platform)
  await expect(page.getByRole('button', { name: /No\. 1\. Unread/ })).toBeVisible()
  await expect(page.getByRole('button', { name: /No\. 0\. Unread/ })).toHaveCount(0)
  await scrollTo(lastMessage(page))
})

test('messages that never come show as loading, and in the end can be asked for again', async ({ page, platform }) => {
  // The clock has to be replaced before the page is opened, so that the timers of the app run on
  // it.
  await page.clock.install()
  // Ten minutes, far longer than the test lets the page wait.
  platform.addFault({ on: MESSAGES, delay: 600_000 })
  await openCommunity(page)
  await page.getByRole('tab', { name: 'Broadcast Messages' }).click()
  await expect(page.getByRole('progressbar', { name: 'loading' })).toBeVisible()
  const tryAgain = page.getByRole('button', { name: 'Try again' })
  // Jumps 31 seconds per round and looks briefly for the button. Several rounds may be needed, as
  // one jump need not use up the page's patience.
  await expect(async () => {
    await page.clock.fastForward(31_000)
    await expect(tryAgain).toBeVisible({ timeout: 500 })
  }).toPass()
  platform.clearFaults()
  await tryAgain.click()
  await expect(page.getByRole('button', { name: /Rooftop/ })).toBeVisible()
})

test.describe('a page of messages that fails', () => {
  test.use({ expectedErrors: [/status of 429/] })

  test('is tried again by a button that stays, and the keyboard goes on to what it brings', async ({
    page,
    platform,
  }) => {
    const scrollTo = await openMessages(page, platform)
    // Added when the first page is already there, so the failure hits the next one. It lasts until
    // it is cleared.
    platform.addFault({ on: MESSAGES, status: 429, delay: 2000 })
    // The list ends further down as long as some of its rows are still to be drawn.
    await scrollTo(page.getByRole('button', { name: /No\. 99\./ }))
    await page.mouse.wheel(0, 5000)
    const tryAgain = page.getByRole('button', { name: 'Try again' })
    await expect(tryAgain).toBeVisible()
    // The lower edge of the button must not lie beneath the navigation: at y 600 and 48 high it
    // ends at 648, which is fine if the navigation starts at 660.
    const [button, tabs] = [await tryAgain.boundingBox(), await page.getByRole('navigation').boundingBox()]
    expect((button?.y ?? 0) + (button?.height ?? 0)).toBeLessThanOrEqual(tabs?.y ?? 0)

    // Scrolling on must neither remove the button nor bring the missing message, as the button is
    // pressed afterwards.
    await page.mouse.wheel(0, 5000)
    await page.waitForTimeout(500)
    await expect(lastMessage(page)).toHaveCount(0)
    platform.clearFaults()
    await tryAgain.press('Enter')
    // The pressed button is gone once the page has arrived. The focus goes to the last message
    // from before, so the next Tab reaches the first new one.
    await expect(page.getByRole('button', { name: /No\. 99\./ })).toBeFocused()
    await scrollTo(lastMessage(page))
    await page.keyboard.press('Tab')
    await expect(lastMessage(page)).toBeFocused()
  })
})
