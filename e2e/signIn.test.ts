/*
 * Takes residents through signing in and being signed out again: mistyped passwords, codes of a
 * second factor, a missing network, a long absence and a session that the platform has ended. The
 * last test is about an app too old to be used at all. The groups without a title exist only to
 * name the error messages that their tests expect.
 */
import type { Page } from '@playwright/test'
import { currentCode, residents } from '../local-platform'
import { button } from './find'
import { expect, test } from './flow'
import { openSignedIn, signIn } from './signIn'
import { turn } from './turn'

async function skipTour(page: Page) {
  await button(page, 'Skip').click()
  await button(page, 'Skip for now').click()
}

const expectTabs = (page: Page) => expect(page.getByRole('button', { name: 'Dashboard, tab' })).toBeVisible()
const expectSignedOut = (page: Page) => expect(button(page, 'Sign In')).toBeVisible()

test.describe(() => {
  test.use({ expectedErrors: [/status of 422/] })

  test('a resident mistypes the password, signs in, chooses a unit, skips the tour and stays signed in', async ({
    page,
  }) => {
    await page.goto('/')
    // Everything but the password is Ana's own, so only the password can be the reason for the
    // refusal.
    await signIn(page, { ...residents.ana, password: 'moonflower' })
    await expect(page.getByText('Please make sure your email and password are correct.')).toBeVisible()
    await button(page, 'Try again').click()

    // The email isn't typed again: the form must have kept it.
    await page.getByRole('textbox', { name: 'Password' }).fill(residents.ana.password)
    await page.getByRole('checkbox', { name: 'Stay Signed In' }).click()
    await button(page, 'Sign In').click()
    await button(page, 'Apartment 204').click()
    await skipTour(page)
    await expectTabs(page)

    await page.reload()
    await expectTabs(page)
  })

  test('an account with two factors asks for a code until one is right', async ({ page }) => {
    await page.goto('/')
    await signIn(page, residents.chloe)
    const code = page.getByRole('textbox', { name: 'Enter your 6-digit' })
    // No button is tapped, so the sixth digit has to send the code by itself.
    await code.pressSequentially('000000')
    await expect(page.getByText('Invalid code, please try again')).toBeVisible()
    // The field must be empty after the refusal, or these digits would be added to the wrong ones.
    // The code is computed just before typing because it is valid only for a short time.
    await code.pressSequentially(currentCode(residents.chloe.secret))
    await skipTour(page)
    await expectTabs(page)
  })

  test('the whole question for a code can be reached above the keyboard of a small phone', async ({ page }) => {
    await page.goto('/')
    await signIn(page, residents.chloe)
    await expect(page.getByRole('dialog')).toBeVisible()
    // The low window stands for the space that the keyboard leaves. Both clicks fail if their
    // targets can't be scrolled into view.
    await page.setViewportSize({ width: 360, height: 340 })
    await page.getByRole('link', { name: 'Use a recovery code instead' }).click()
    await button(page, 'Cancel').click()
    await expect(page.getByRole('dialog')).toBeHidden()
  })

  test('without the authenticator app a recovery code does, also by the keyboard alone', async ({ page }) => {
    await page.goto('/')
    await signIn(page, residents.chloe)
    await page.getByRole('link', { name: 'Use a recovery code instead' }).press('Enter')
    const code = page.getByRole('textbox', { name: 'Recovery Code' })
    await code.fill('nonsense')
    await code.press('Enter')
    await expect(page.getByText('Invalid code, please try again')).toBeVisible()
    // The spaces around the code must be ignored, as they easily come along when a code is pasted.
    await code.fill(` ${residents.chloe.recovery_codes[0]} `)
    await code.press('Enter')
    await expect(button(page, 'Skip')).toBeVisible()
  })
})

test.describe(() => {
  test.use({ expectedErrors: [/ERR_INTERNET_DISCONNECTED/] })

  test('without a network the sign-in says so, and works once it is back', async ({ page, context }) => {
    await page.goto('/')
    await button(page, 'Sign In').click()
    await page.getByRole('textbox', { name: 'Email' }).fill(residents.ben.email)
    // The network goes only after the page has loaded, so that it is the sign-in that fails and
    // not the start.
    await context.setOffline(true)
    await page.getByRole('textbox', { name: 'Password' }).fill(residents.ben.password)
    await page.keyboard.press('Enter')
    await expect(page.getByText('We couldn’t connect to our servers.')).toBeVisible()
    await button(page, 'Try again').click()
    await context.setOffline(false)
    // Nothing is typed again: the form has kept both fields through the failure.
    await button(page, 'Sign In').click()
    await expect(button(page, 'Skip')).toBeVisible()
  })
})

test.describe('who does not stay signed in', () => {
  test.beforeEach(async ({ page }) => {
    await openSignedIn(page, residents.ben)
    await expectTabs(page)
  })

  test('is signed out by a start after more than five minutes', async ({ page }) => {
    const returnAfter = async (minutes: number) => {
      // The script runs before the app's own on the next load, so the app finds a time that lies
      // in the past. It can't see variables of the test, so the minutes are handed over as an
      // argument.
      await page.addInitScript((minutes) => {
        localStorage.timeSentToBackground = new Date(Date.now() - minutes * 60_000).toISOString()
      }, minutes)
      await page.reload()
    }
    // Four and six minutes lie on either side of the limit of five: the first start keeps the
    // session, the second ends it.
    await returnAfter(4)
    await expectTabs(page)
    await returnAfter(6)
    await expectSignedOut(page)
  })

  test('is signed out, and told why, on return to the tab after more than five minutes', async ({ page }) => {
    await turn(page, 'hidden')
    // The time moves on while the tab is hidden, so the app sees six minutes of absence when it is
    // shown again.
    await page.clock.setFixedTime(Date.now() + 6 * 60_000)
    await turn(page, 'visible')
    await expect(page.getByText('To stay signed in longer')).toBeVisible()
    await button(page, 'Ok').click()
    await expectSignedOut(page)
  })
})

test.describe(() => {
  test.use({ expectedErrors: [/status of 401|TimeoutAlert|ERR_FAILED/] })

  test('a resident whom the platform no longer knows is told that they were signed out', async ({ page, platform }) => {
    await page.goto('/')
    await signIn(page, residents.ben)
    await button(page, 'Skip').click()
    // The tokens for renewal expire as well, so the app can't quietly fetch new ones and go on.
    platform.expireTokens({ refresh: true })
    // Only the first load fails, so the dialog can appear only if its script is asked for again.
    await page.route(/TimeoutAlert/, (route) => route.abort(), { times: 1 }) // The dialog's script.
    await button(page, 'Skip for now').click() // The home asks the platform at once.
    await expect(page.getByText('You’ve been signed out')).toBeVisible()
    await button(page, 'Ok').click()
    await expectSignedOut(page)
  })
})

test('an app that is too old leads to the store only', async ({ page, platform, context }) => {
  // Set before the page opens, so that the app meets the higher version at its start.
  platform.setMinimumVersion({ version: '5.0.0' })
  // The route is set on the context because the store opens in a new tab, which a route on the
  // page wouldn't cover.
  await context.route('https://play.google.com/**', (route) => route.fulfill({ body: 'The store' }))
  await page.goto('/')
  const opened = page.waitForEvent('popup')
  await button(page, 'Update').click()
  await expect(await opened).toHaveURL(/play\.google\.com/)
  // Having been to the store doesn't open the app: the old version still offers the update.
  await expect(button(page, 'Update')).toBeVisible()
})
