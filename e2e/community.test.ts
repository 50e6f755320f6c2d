import type { Locator, Page } from '@playwright/test'
import { residents, units, type Platform } from '../local-platform'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

async function openCommunity(page: Page) {
  await openSignedIn(page, residents.ben)
  await page.getByRole('button', { name: 'Community, tab' }).click()
}

test('the community has a tab for each of its features', async ({ page, platform }) => {
  await openCommunity(page)
  await expect(page.getByRole('tab')).toContainText(['Home', 'Broadcast Messages', 'Service Requests', 'Packages'])
  await page.getByRole('tab', { name: 'Service Requests' }).click()
  await expect(page.getByRole('tab', { name: 'Service Requests' })).toHaveAttribute('aria-selected', 'true')

  const none = { broadcast_messages_enabled: false, service_requests_enabled: false, packages_enabled: false }
  platform.setUnit({ id: units.everything, features: none })
  await page.reload()
  await page.getByRole('button', { name: 'Community, tab' }).click()
  await expect(page.getByRole('heading', { name: 'Community' }).last()).toBeVisible()
  await expect(page.getByRole('tab')).toHaveCount(0)
})

/** 101 messages, a page and one more. */
async function openMessages(page: Page, platform: Platform) {
  const home = platform.world.units.find(({ id }) => id === units.everything)
  const [message] = home?.broadcasts ?? []
  if (!home || !message) throw new Error('The home has no messages')
  const create = (_: unknown, index: number) => ({
    ...message,
    message_id: `${index}`,
    subject: { en: `No. ${index}.` },
  })
  home.broadcasts = Array.from({ length: 101 }, create)
  await openCommunity(page)
  await page.getByRole('tab', { name: 'Broadcast Messages' }).click()
  await page.getByRole('button', { name: /No\. 1\./ }).hover()
  return async (target: Locator) => {
    await expect(async () => {
      await page.mouse.wheel(0, 5000)
      await expect(target).toBeVisible({ timeout: 100 })
    }).toPass()
  }
}
const lastMessage = (page: Page) => page.getByRole('button', { name: /No\. 100\./ })

test('the messages of the community come page by page, and unread ones are marked', async ({ page, platform }) => {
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

test.describe('a page of messages that fails', () => {
  test.use({ expectedErrors: [/status of 429/] })

  test('is tried again by a button that stays', async ({ page, platform }) => {
    const scrollTo = await openMessages(page, platform)
    platform.addFault({ on: 'GET /v2/units/*/broadcast-messages', status: 429, times: 1 })
    const tryAgain = page.getByRole('button', { name: 'Try again' })
    await scrollTo(tryAgain)
    await page.mouse.wheel(0, 5000)
    await page.waitForTimeout(500)
    await expect(lastMessage(page)).toHaveCount(0)
    await tryAgain.click()
    await scrollTo(lastMessage(page))
  })
})
