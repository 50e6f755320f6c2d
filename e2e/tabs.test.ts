import type { Page } from '@playwright/test'
import { residents, units } from '../local-platform'
import { buttonWith as button, shownText } from './find'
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
    await expect(shownText(page, "You're offline")).toBeVisible()
    await tab(page, 'Community').click()
    await expectCurrent(page, 'Community')
    await context.setOffline(false)
    await expect(shownText(page, "You're back online")).toBeVisible()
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

test('a tab that is drawn ahead reads nothing by itself, and shows what has changed when it opens', async ({
  page,
  platform,
}) => {
  await openSignedIn(page, residents.ben)
  const [lucia, tom] = [page.getByText('Lucia Morales'), page.getByText('Tom Becker')]
  await expect(lucia).toBeAttached()
  await expect(lucia).toBeHidden()

  const reads = () => platform.received({ on: 'GET /v2/units/*/access' }).length
  const readBefore = reads()
  // By a second phone, and longer ago than an open tab would leave it unread.
  const access = platform.world.units.find(({ id }) => id === units.everything)?.access.get(residents.ben.id)
  if (access) access.guests = access.guests?.filter(({ first_name }) => first_name !== 'Lucia')
  await page.waitForTimeout(12_000)
  expect(reads()).toBe(readBefore)

  await tab(page, 'Access').click()
  await expect(tom).toBeVisible()
  await expect(lucia).toHaveCount(0)
})
