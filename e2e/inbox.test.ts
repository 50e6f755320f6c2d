/*
 * Follows notifications from the bell to the message they are about, and checks what counts as
 * unread on the way. notify adds one for the signed-in resident, pointing at a broadcast message
 * by its id, and the tests count the unread marks after each step. A separate group opens messages
 * without a network.
 */
import type { Page } from '@playwright/test'
import { residents, units, type Platform } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { buttonWith as button, shownText } from './find'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

test.use({ expectedErrors: [/status of 500/] })

const bell = (page: Page) => button(page, /^Notifications/)
const unread = (page: Page) => page.getByRole('img', { name: 'Unread' })

/**
 * The title is free text for finding the row; the id decides which message opens. The windows
 * notification therefore shows the heading of message-1.
 */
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
  // Opening one of the two marks that one as read and leaves the other, so the count goes from 2
  // to 1.
  await expect(unread(page)).toHaveCount(1)

  platform.addFault({ on: 'PUT /v1/resident-notifications/mark-read', status: 500, times: 1 })
  await button(page, 'Mark all as read').click()
  await expect(page.getByText('An error occurred')).toBeVisible()
  // A refused update must not clear the marks, and the button stays for another try.
  await expect(unread(page)).toHaveCount(1)
  await button(page, 'Mark all as read').click()
  await expect(unread(page)).toHaveCount(0)
  await expect(button(page, 'Mark all as read')).toHaveCount(0)

  // Soon afterwards the list from before would still do for the cache.
  await page.goBack()
  // This arrives after the list was loaded, so opening the bell has to fetch again for the row and
  // the button to appear.
  notify(platform, 'The roof')
  await bell(page).click()
  await expect(button(page, /The roof.*Unread/)).toBeVisible()
  await expect(button(page, 'Mark all as read')).toBeVisible()
})

test.describe('without a network', () => {
  // This replaces the outer list within the group, so a status of 500 is not expected here.
  test.use({ expectedErrors: [/ERR_INTERNET_DISCONNECTED/] })

  test('a message that was not read before says why it does not show, and comes by itself', async ({
    page,
    context,
  }) => {
    await openSignedIn(page, residents.ben)
    await button(page, /^Community, tab/).click()
    await page.getByRole('tab', { name: 'Broadcast Messages' }).click()
    // One message is opened while online, so that the screen itself has been loaded once and what
    // is lacking later is the other message.
    await button(page, /Window cleaning/).click()
    await expect(page.getByRole('heading', { name: 'Window cleaning next week' })).toBeVisible()
    await button(page, 'Go back').last().click()
    await context.setOffline(true)
    await expect(shownText(page, "You're offline")).toBeVisible()
    await button(page, /Rooftop/).click()
    await expect(page.getByText('Not available while offline')).toBeVisible()
    await context.setOffline(false)
    // Nothing is clicked after the network returns; the open screen has to load the message on its
    // own.
    await expect(page.getByRole('heading', { name: /Rooftop/ })).toBeVisible()
  })
})
