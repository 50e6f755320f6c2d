import type { Page } from '@playwright/test'
import { residents, units, type Platform } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

test.use({ expectedErrors: [/status of 500/] })

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name })
const bell = (page: Page) => button(page, /^Notifications/)
const unread = (page: Page) => page.getByRole('img', { name: 'Unread' })

const notify = (platform: Platform, title: string, broadcast_message_id = 'message-2') =>
  platform.addNotification({
    resident_id: residents.ben.id,
    unit_id: units.everything,
    event_type: 'broadcast-message-create',
    title,
    custom_data: { broadcast_message_id },
  })

test('what a notification is about opens, and is read from then on', async ({ page, platform }) => {
  notify(platform, 'The garden')
  notify(platform, 'The windows', 'message-1')
  await openSignedIn(page, residents.ben)
  await bell(page).click()
  await expect(unread(page)).toHaveCount(2)
  await expectAccessible(page)
  await button(page, /The windows.*Unread/).click()
  await expect(page.getByRole('heading', { name: 'Window cleaning next week' })).toBeVisible()
  await expectAccessible(page)
  await button(page, /pdf/).click()
  await expect(page.getByRole('dialog').getByText('You will be redirected outside of the Habitra app')).toBeVisible()
  await button(page, 'Cancel').click()
  await button(page, 'Go back').last().click()
  await expect(unread(page)).toHaveCount(1)

  platform.addFault({ on: 'PUT /v1/resident-notifications/mark-read', status: 500, times: 1 })
  await button(page, 'Mark all as read').click()
  await expect(page.getByText('An error occurred')).toBeVisible()
  await expect(unread(page)).toHaveCount(1)
  await button(page, 'Mark all as read').click()
  await expect(unread(page)).toHaveCount(0)
  await expect(button(page, 'Mark all as read')).toHaveCount(0)
})
