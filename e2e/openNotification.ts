import type { Page } from '@playwright/test'
import { expect } from './flow'

/** What the notification is about, as its screen shows it. */
export const openedPackage = (page: Page) => page.getByText('Shelf B, second row')

export const raiseNotification = (page: Page, unitId: number) =>
  page.evaluate((unit) => {
    const notification = { unit_id: unit, resident_notification_id: '1', event_type: 'packages-status-update' }
    window.phone?.raise?.('push.notification', { ...notification, package_id: '7002' })
  }, String(unitId))

/** Its screen opens above all others, in its unit. */
export async function openNotification(page: Page, unitId: number) {
  await raiseNotification(page, unitId)
  await expect(openedPackage(page)).toBeVisible()
}
