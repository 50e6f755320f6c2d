import type { Page } from '@playwright/test'
import { residents, units, type Platform } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { buttonWith as button } from './find'
import { expect, test } from './flow'
import { openNotification } from './openNotification'
import { openSignedIn } from './signIn'

test.use({ expectedErrors: [/status of [45]|ERR_INTERNET_DISCONNECTED/] })

const unit_id = units.everything
const link = (page: Page, name: string) => page.getByRole('link', { name })

async function openSupport(page: Page, platform: Platform) {
  platform.setHub({ unit_id, online: false })
  await openSignedIn(page, residents.ben)
  await button(page, 'Support').click()
}

test('every way to get help opens', async ({ page, platform }) => {
  await openSupport(page, platform)
  await expectAccessible(page)
  const pages = [
    [link(page, 'Locked Out'), 'Lockout'],
    [button(page, 'Chat with us'), 'Messages'],
    [link(page, 'View All'), 'Help center'],
    [link(page, 'Hub & Network'), 'Articles about 70005'],
  ] as const
  for (const [way, title] of pages) {
    const popup = page.waitForEvent('popup')
    await way.press('Enter')
    await expect((await popup).getByRole('heading', { name: title })).toBeVisible()
    await (await popup).close()
  }
  await link(page, 'Start Troubleshooting').press('Enter')
  await expect(button(page, 'Front Door')).toBeVisible()
  await expectAccessible(page)
  await button(page, 'Go back').click()

  await button(page, 'Contact us').click()
  await expectAccessible(page)
  await link(page, 'Contact Habitra Support').press('Enter')
  await expect(button(page, 'Email Support')).toBeVisible()
  await expectAccessible(page)
  for (let step = 0; step < 3; step++) await button(page, 'Go back').click()
  await expect(button(page, 'Smart Home, tab')).toBeVisible()
})

test('with large letters a help article fits on the screen, by keyboard each of them', async ({ page, platform }) => {
  await page.setViewportSize({ width: 277, height: 600 })
  await openSupport(page, platform)
  await link(page, 'Automations, Scenes and Schedules').scrollIntoViewIfNeeded()
  await expect(link(page, 'Automations, Scenes and Schedules')).toBeInViewport({ ratio: 1 })
  // Part of the next one shows already.
  await link(page, 'Automations, Scenes and Schedules').press('Tab')
  await expect(link(page, 'Access Doors and Entryways')).toBeInViewport({ ratio: 1 })
})

test('without network a tap says why nothing happens', async ({ page, platform }) => {
  await openSupport(page, platform)
  await expect(link(page, 'Start Troubleshooting')).toBeVisible()
  await page.context().setOffline(true)
  // A loss counts once it has lasted.
  await page.waitForTimeout(6000)
  for (const way of [link(page, 'Start Troubleshooting'), button(page, 'Chat with us'), link(page, 'View All')]) {
    await way.click()
    await expect(page.getByText('Not available while offline')).toBeVisible()
    await button(page, 'Dismiss').last().click()
  }
})

test('half-written feedback outlives a notification for another unit, the tests of a device don’t', async ({
  page,
}) => {
  await page.addInitScript(() => localStorage.setItem('hideTfaDialog', 'true'))
  await openSignedIn(page, residents.ana)
  await button(page, 'Apartment 204').click()
  await button(page, 'Account Settings').click()
  await link(page, 'App Feedback').click()
  const feedback = page.getByRole('textbox', { name: 'Feedback' })
  await feedback.fill('The lock is too loud')
  await openNotification(page, units.devices)
  await page.goBack()
  await expect(feedback).toHaveValue('The lock is too loud')
  await button(page, 'Go back').click()
  await expect(page.getByText("You haven't sent your feedback.")).toBeVisible()
  await button(page, 'Yes').click()

  await page.evaluate(() => window.phone?.raise?.('links.opened', 'habitra://troubleshoot'))
  await button(page, 'Studio Door').click()
  await openNotification(page, units.everything)
  await page.goBack()
  await expect(link(page, 'App Feedback')).toBeVisible()
})
