import type { Page } from '@playwright/test'
import { invitations, residents, units } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { button } from './find'
import { expect, test } from './flow'
import { openSignedIn, signIn } from './signIn'

const linkTo = (token: string) => `https://links.habitra.example/welcome?region=us&token=${token}`
const openInvited = (page: Page, token: string) => page.goto(`/?link=${encodeURIComponent(linkTo(token))}`)
/** While the app runs. */
const openLink = (page: Page, url: string) => page.evaluate((url) => window.phone?.raise?.('links.opened', url), url)

const password = 'Sunny_42'

async function fillIn(page: Page) {
  await page.getByRole('textbox', { name: 'Password', exact: true }).fill(password)
  await page.getByRole('textbox', { name: 'Confirm Password' }).fill(password)
  await page.getByRole('checkbox').check()
}

async function skipTour(page: Page) {
  await button(page, 'Skip').click()
  await button(page, 'Skip for now').click()
}

const expectTabs = (page: Page) => expect(page.getByRole('button', { name: 'Dashboard, tab' })).toBeVisible()
const preferences = (page: Page) => page.getByRole('heading', { name: 'Set your App Preferences' })

test('an invited resident registers and stands in their home, also after a reload', async ({ page, platform }) => {
  await page.addInitScript(() => (window.phone = { answers: { biometryType: 'FaceID' } }))
  await openInvited(page, invitations.password)
  await expect(page.getByText('grace@example.com')).toBeVisible()
  await expectAccessible(page)
  await fillIn(page)
  await button(page, 'Next').click()
  await page.getByRole('checkbox', { name: 'Stay Signed In' }).click()
  await expect(page.getByRole('checkbox', { name: 'Enable Face ID' })).toBeChecked()
  await expectAccessible(page)
  await button(page, 'Next').click()
  await skipTour(page)
  await expectTabs(page)
  await page.reload()
  await expectTabs(page)
  expect(platform.received({ on: 'POST /v1/invitations/*' })).toHaveLength(1)
})

test.describe(() => {
  test.use({ expectedErrors: [/status of 4/] })

  test('an invitation opened in somebody else’s home leads to the right one, once its zip code is', async ({
    page,
    platform,
  }) => {
    await openSignedIn(page, residents.ana)
    await button(page, 'Apartment 311').click()
    await expectTabs(page)
    await openLink(page, linkTo(invitations.zip))
    await fillIn(page)
    platform.addFault({
      on: 'POST /v1/invitations/*',
      status: 400,
      body: { errors: 'Not from the platform' },
      times: 1,
    })
    await button(page, 'Next').click()
    await expect(page.getByText('Error submitting form')).toBeVisible()
    await page.getByRole('textbox', { name: 'Zip Code' }).fill('10001')
    await button(page, 'Next').click()
    await expect(page.getByText('Zip code does not match')).toBeVisible()
    await page.getByRole('textbox', { name: 'Zip Code' }).fill('78701 ')
    await button(page, 'Next').click()
    await button(page, 'Next').click()
    await skipTour(page)
    await expectTabs(page)
    expect(await page.evaluate(() => localStorage.unitId)).toBe(String(units.everything))
    expect(platform.received({ on: 'DELETE /v2/sessions' })).toHaveLength(1)
  })

  test('a link that proves nothing signs nobody out', async ({ page, platform }) => {
    await openSignedIn(page, residents.ben)
    await expectTabs(page)
    await openLink(page, linkTo('unknown'))
    await expect(page.getByText('Sorry, this link is invalid.')).toBeVisible()
    await button(page, 'Ok').click()
    await expectTabs(page)
    await openLink(page, linkTo('%E0%A4%A'))
    await expectTabs(page)
    platform.addFault({ on: 'GET /v1/invitations/*', status: 429 })
    await openLink(page, linkTo(invitations.password))
    await expect(page.getByText('An error occurred')).toBeVisible()
    await expectTabs(page)
    await button(page, 'Dismiss').click()
    platform.clearFaults()
    platform.addFault({ on: 'GET /v1/invitations/*', delay: 1e6 })
    await page.clock.install()
    await openLink(page, linkTo(invitations.zip))
    await expect(page.getByRole('progressbar')).toBeVisible()
    await page.clock.fastForward(65_000)
    await expect(page.getByText('An error occurred')).toBeVisible()
    await expectTabs(page)
    expect(platform.received({ on: 'DELETE /v2/sessions' })).toEqual([])
  })
})

test('a returning resident types a zip code and signs in', async ({ page }) => {
  await openInvited(page, invitations.returning)
  const zipCode = page.getByRole('textbox', { name: 'Zip code' })
  await expectAccessible(page)
  await expect(button(page, 'Confirm')).toBeDisabled()
  await zipCode.fill('11111-2222')
  await button(page, 'Confirm').click()
  await expect(page.getByRole('alert')).toHaveText('Zip code is not valid')
  await zipCode.fill('78701')
  await zipCode.press('Enter')
  await expect(button(page, 'Sign In')).toBeVisible()
  await page.reload()
  await signIn(page, residents.ben)
  await expect(button(page, 'Skip')).toBeVisible()
})

test.describe(() => {
  test.use({ expectedErrors: [/ERR_/] })

  test('a step without a reply says so and keeps what was typed; a reply that got lost holds up nobody', async ({
    page,
    platform,
  }) => {
    const accept = 'POST /v1/invitations/*'
    const signIn = 'POST /v1/sessions'
    const count = (on: string) => platform.received({ on }).length
    platform.addFault({ on: accept, noReply: true })
    await openInvited(page, invitations.password)
    await fillIn(page)
    await button(page, 'Next').press('Enter')
    await expect(page.getByText('Error submitting form')).toBeVisible({ timeout: 20_000 })
    await expect(button(page, 'Next')).toBeFocused()
    platform.clearFaults()
    platform.addFault({ on: accept, cutOff: true, delay: 1000 })
    const failedTries = count(accept) // The browser makes some by itself.
    await button(page, 'Next').dblclick()
    await expect(page.getByRole('progressbar')).toBeVisible()
    await expect(preferences(page)).toBeVisible()
    expect(count(accept)).toBe(failedTries + 1)

    platform.addFault({ on: signIn, noReply: true })
    const staySignedIn = page.getByRole('checkbox', { name: 'Stay Signed In' })
    await staySignedIn.click()
    await button(page, 'Next').click()
    await expect(page.getByText('Error logging in')).toBeVisible()
    await expect(staySignedIn).toBeChecked()
    platform.clearFaults()
    const failedSignIns = count(signIn)
    await button(page, 'Next').dblclick()
    await expect(button(page, 'Skip')).toBeVisible()
    expect(count(signIn)).toBe(failedSignIns + 1)
  })
})

test.describe(() => {
  test.use({ expectedErrors: [/ERR_|status of 4/] })

  test('a password that was set without a reply holds, whatever is typed after it', async ({ page, platform }) => {
    await openInvited(page, invitations.password)
    await fillIn(page)
    platform.addFault({ on: 'POST /v1/invitations/*', cutOff: true })
    platform.addFault({ on: 'GET /v1/invitations/*', noReply: true })
    await button(page, 'Next').click()
    await expect(page.getByText(/^We couldn't tell whether this was done/)).toBeVisible({ timeout: 20_000 })
    platform.clearFaults()
    for (const name of ['Password', 'Confirm Password']) {
      await page.getByRole('textbox', { name, exact: true }).fill('Rainy_43')
    }
    await button(page, 'Next').click()
    await expect(page.getByText('Your first try did go through.')).toBeVisible()
    await button(page, 'Next').click()
    await expect(button(page, 'Skip')).toBeVisible()
  })
})

test('a reload between the steps leads to the sign-in, where the new password holds', async ({ page }) => {
  await openInvited(page, invitations.password)
  await fillIn(page)
  await button(page, 'Next').click()
  await expect(preferences(page)).toBeVisible()
  await page.reload()
  await signIn(page, { email: 'grace@example.com', password })
  await expect(button(page, 'Skip')).toBeVisible()
})
