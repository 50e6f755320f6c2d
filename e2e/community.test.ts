import type { Page } from '@playwright/test'
import { residents, units } from '../local-platform'
import { expect, test } from './flow'

async function openCommunity(page: Page) {
  await page.addInitScript(() => localStorage.setItem('onboarded', 'true'))
  await page.goto('/')
  await page.getByRole('button', { name: 'Sign In' }).click()
  await page.getByRole('textbox', { name: 'Email' }).fill(residents.ben.email)
  await page.getByRole('textbox', { name: 'Password' }).fill(residents.ben.password)
  await page.keyboard.press('Enter')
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
