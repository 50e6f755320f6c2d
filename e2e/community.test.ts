import type { Page } from '@playwright/test'
import { residents, units } from '../local-platform'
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

test('the messages of the community come page by page, and unread ones are marked', async ({ page, platform }) => {
  const home = platform.world.units.find(({ id }) => id === units.everything)
  const [message] = home?.broadcasts ?? []
  if (!home || !message) throw new Error('The home has no messages')
  const create = (_: unknown, index: number) => ({
    ...message,
    message_id: `${index}`,
    subject: { en: `No. ${index}.` },
  })
  home.broadcasts = Array.from({ length: 101 }, create)
  platform.addNotification({
    resident_id: residents.ben.id,
    unit_id: home.id,
    event_type: 'broadcast-message-create',
    custom_data: { broadcast_message_id: '1' },
  })
  await openCommunity(page)
  await page.getByRole('tab', { name: 'Broadcast Messages' }).click()
  await expect(page.getByRole('button', { name: /No\. 1\. Unread/ })).toBeVisible()
  await expect(page.getByRole('button', { name: /No\. 0\. Unread/ })).toHaveCount(0)
  const last = page.getByRole('button', { name: /No\. 100\./ })
  await page.getByRole('button', { name: /No\. 1\./ }).hover()
  await expect(async () => {
    await page.mouse.wheel(0, 5000)
    await expect(last).toBeVisible({ timeout: 100 })
  }).toPass()
})
