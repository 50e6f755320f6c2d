import type { Page } from '@playwright/test'
import { residents, units } from '../local-platform'
import { buttonWith as button } from './find'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

const tab = (page: Page, name: string) => button(page, `${name}, tab`)
const expectCurrent = (page: Page, name: string) => expect(tab(page, name)).toHaveAttribute('aria-current', 'page')

/** Ana, in her first unit and past the tour. */
async function openTabs(page: Page) {
  await openSignedIn(page, residents.ana)
  await button(page, 'Apartment 204').click()
  await expectCurrent(page, 'Dashboard')
}

test.describe(() => {
  test.use({ expectedErrors: [/ERR_INTERNET_DISCONNECTED/] })

  test('a resident without a network is told so, and told when it is back', async ({ page, context }) => {
    await openTabs(page)
    await context.setOffline(true)
    await expect(page.getByText("You're offline")).toBeVisible()
    await tab(page, 'Community').click()
    await expectCurrent(page, 'Community')
    await context.setOffline(false)
    await expect(page.getByText("You're back online").last()).toBeVisible()
  })
})

test('links lead to their unit and their tab', async ({ page }) => {
  await openTabs(page)
  const raise = (event: string, payload: unknown) =>
    page.evaluate(([event, payload]) => window.phone?.raise?.(event, payload), [event, payload] as const)

  await button(page, 'Account').first().click()
  await expect(page.getByRole('heading', { name: 'Account' })).toBeVisible()
  await raise('links.opened', 'habitra://access')
  await expectCurrent(page, 'Access')
  await expect(page.getByRole('button', { name: 'Access, tab', includeHidden: true })).toHaveCount(1)
  await raise('links.opened', `habitra://leak_response?unit_id=${units.devices}`)
  await expect(button(page, 'Back')).toBeVisible()
  expect(await page.evaluate(() => localStorage.unitId)).toBe(String(units.devices))
})

test('with its switch set the app starts in Spanish', async ({ page }) => {
  await page.addInitScript(() => localStorage.setItem('debugSpanish', 'true'))
  await page.goto('/')
  await expect(button(page, 'Iniciar sesión')).toBeVisible()
  await expect(page.locator('html')).toHaveAttribute('lang', /^es/)
})
