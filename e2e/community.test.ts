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
