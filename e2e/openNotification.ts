import type { Page } from '@playwright/test'
import { expect } from './flow'

/** Its screen opens above all others, in its unit. */
export async function openNotification(page: Page, unitId: number) {
  await page.evaluate((unit) => {
    const notification = { unit_id: unit, resident_notification_id: '1', event_type: 'packages-status-update' }
    window.phone?.raise?.('push.notification', { ...notification, package_id: '7' })
  }, String(unitId))
  await expect(page.getByText('coming soon')).toBeVisible()
}
