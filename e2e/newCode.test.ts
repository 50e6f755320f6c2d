/*
 * Plays how a resident gets a new access code, picked or generated, with four or six digits. One
 * POST asks the platform for the code, and then the app waits until the lock has taken it, so a
 * test can disturb either part: the request through faults and a lost line, the lock through its
 * conduct. The number of POSTs received shows whether the app asked for a second code when it
 * should only have waited. The helpers open and openEntry sign in and stop at the choice of method
 * and at the empty field.
 */
import type { Page } from '@playwright/test'
import { residents, units } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { buttonWith as button } from './find'
import { expect, test } from './flow'
import { loseLine } from './loseLine'
import { openSignedIn } from './signIn'

// The flows provoke refused and lost requests and the loss of the network.
test.use({ expectedErrors: [/status of [45]|ERR_(INTERNET_DISCONNECTED|CONTENT_LENGTH|FAILED)/] })

const LOCK = 2001
/**
 * Used both to place faults and to count requests. Refused ones count as well.
 */
const REPLACE = 'POST *replace'

async function open(page: Page) {
  await openSignedIn(page, residents.ben)
  await button(page, 'Access, tab').click()
  await button(page, /My Access/).click()
  await button(page, 'Get a new code').click()
}

async function openEntry(page: Page, digits: number) {
  await open(page)
  await button(page, 'Pick a Code').click()
  await button(page, 'Continue').click()
  await button(page, `${digits}-Digit`).click()
}

test('a resident picks a code by keyboard, hears why the platform refuses one, and learns when the lock has it', async ({
  page,
  platform,
}) => {
  await open(page)
  await expectAccessible(page)
  await button(page, 'Pick a Code').press('Enter')
  await expectAccessible(page)
  await button(page, 'Continue').press('Enter')
  await button(page, '4-Digit').press('Enter')
  const code = page.getByRole('textbox', { name: 'Code' })
  await expect(code).toBeFocused()
  // Typing goes to whatever has the focus, so it also relies on the field having taken it. Signs
  // and points are dropped: "-12.3" leaves "123".
  await page.keyboard.type('-12.3')
  await expect(code).toHaveValue('123')
  await button(page, 'Update').press('Enter')
  // Three digits are refused in the app itself. No request is sent, as the count at the end
  // confirms.
  await expect(page.getByText('Code must be 4 digits long.')).toBeVisible()

  await code.fill('4321')
  await button(page, 'Update').press('Enter')
  await expect(page.getByText('Choose a code that is harder to guess')).toBeVisible()
  // The refused code stays in the field, so it can be changed instead of typed anew.
  await expect(code).toHaveValue('4321')

  // The leading zero matters: handled as a number, 0719 would become 719 and the message below
  // would not match.
  await code.fill('0719')
  await code.press('Enter')
  await expect(page.getByRole('status').filter({ hasText: 'Updating...' })).toBeVisible()
  await expect(page.getByText('Choose a code that is harder to guess')).toBeHidden()
  await expectAccessible(page)
  // The digits are spaced in the accessible name so that a screen reader says them one by one.
  const told = page.getByRole('img', {
    name: /^Your new personal access code is 0 7 1 9\. Your community access code is pound2 5 8 0\./,
  })
  await expect(told).toBeVisible({ timeout: 15_000 })
  await expectAccessible(page)
  await button(page, 'CONTINUE').press('Enter')
  await expect(page.getByRole('img', { name: '0 7 1 9' })).toBeVisible()
  // One request for 4321, which was refused, and one for 0719.
  expect(platform.received({ on: REPLACE })).toHaveLength(2)
})

test('a lock that never answers is told of, and asked again', async ({ page, platform }) => {
  platform.setDevice({ id: LOCK, conduct: 'silent' })
  await open(page)
  await button(page, 'Generate a Code').click()
  await button(page, '6-Digit').click()
  // The platform makes up a generated code, so six dashes hold its place until it is known.
  await expect(page.getByText('------')).toBeVisible()
  // The lock stays silent, so the error comes only when the app gives up waiting.
  await expect(page.getByText('Error Updating Your Code')).toBeVisible({ timeout: 25_000 })
  const errors = [{ description: 'The lock is busy' }]
  // The first new attempt is refused with a reason, which the dialog shows. The fault is then used
  // up, so the second depends on the lock alone, which obeys from here on.
  platform.addFault({ on: REPLACE, status: 422, body: { errors }, times: 1 })
  await button(page, 'TRY AGAIN').click()
  await expect(page.getByRole('dialog').getByText('The lock is busy')).toBeVisible()
  platform.setDevice({ id: LOCK, conduct: 'obeys' })
  await button(page, 'TRY AGAIN').click()
  await expect(page.getByText(/^Your new personal access code is \d{6}\./)).toBeVisible({ timeout: 20_000 })
  await button(page, 'CONTINUE').click()
  await expect(page.getByRole('heading', { name: 'My Residence' })).toBeVisible()
  await expect(page.getByRole('img', { name: '6 1 5 3 8 2' })).toBeHidden()
})

test('a lost reply asks for no second code, and a slow one moves nobody who has left', async ({ page, platform }) => {
  platform.addFault({ on: REPLACE, cutOff: true, times: 1 })
  await open(page)
  await button(page, 'Generate a Code').click()
  await button(page, '4-Digit').click()
  await expect(page.getByText(/^Your new personal access code is \d{4}\./)).toBeVisible({ timeout: 20_000 })
  await button(page, 'CONTINUE').click()
  // The platform carried out the request though its reply was cut off. The app finds the new code
  // without asking for another, which would have replaced the first.
  expect(platform.received({ on: REPLACE })).toHaveLength(1)

  platform.addFault({ on: REPLACE, delay: 2500, times: 1 })
  await button(page, 'Get a new code').click()
  await button(page, 'Generate a Code').click()
  await button(page, '6-Digit').click()
  // No second code can be asked for while the first request is under way.
  await expect(button(page, 'Generate a Code')).toBeDisabled()
  await button(page, 'Navigate back').click()
  await button(page, /Lucia Morales/).click()
  // Outlasts the delay of 2.5 seconds, so the late reply has come in before the guest's screen is
  // checked. Checked sooner, the test would pass whatever the reply did.
  await page.waitForTimeout(3000)
  await expect(page.getByText('This is a permanent guest code')).toBeVisible()
})

test('a code that the lock takes while the line is gone is no failure', async ({ page, platform }) => {
  await open(page)
  // Set up before the tap, as it catches the next matching POST. The platform performs it, then
  // the phone is offline for 2.5 seconds.
  await loseLine(page, 'POST', '/replace')
  await button(page, 'Generate a Code').click()
  await button(page, '4-Digit').click()
  await expect(page.getByText(/^Your new personal access code is \d{4}\./)).toBeVisible({ timeout: 20_000 })
  await expect(page.getByText('Error generating a new code')).toBeHidden()
  expect(platform.received({ on: REPLACE })).toHaveLength(1)
})

test('with the hub or the phone offline a tap says why nothing happens', async ({ page, platform, context }) => {
  await openEntry(page, 6)
  const code = page.getByRole('textbox', { name: 'Code' })
  await code.fill('271828')
  // What is sent before the app has noticed.
  platform.addFault({ on: REPLACE, status: 503 })
  // The app needs a while to notice what is offline, so tap and look are repeated as a pair: half
  // a second for each look, 20 seconds in all. Until then a tap may really send a request, which
  // the fault above refuses so that no code is changed.
  const expectReason = (reason: string) =>
    expect(async () => {
      await button(page, 'Update').click()
      await expect(page.getByText(reason)).toBeVisible({ timeout: 500 })
    }).toPass({ timeout: 20_000 })
  await context.setOffline(true)
  await expect(page.getByText("You're offline").first()).toBeAttached()
  await expectReason('Not available while offline')
  // The phone is back online before the hub goes off, so that the hub is the one reason left to
  // name.
  await context.setOffline(false)
  platform.setHub({ unit_id: units.everything, online: false })
  await expectReason('Not available while Hub offline')
  await expect(code).toHaveValue('271828')
})

test('a code that has been typed is not lost to a link', async ({ page }) => {
  await openEntry(page, 6)
  const code = page.getByRole('textbox', { name: 'Code' })
  await code.fill('271828')
  const openLink = () => page.evaluate(() => window.phone?.raise?.('links.opened', 'habitra://home'))
  await openLink()
  await button(page, 'No').click()
  await expect(code).toHaveValue('271828')

  // Once it is sent, nothing is left to ask about.
  await button(page, 'Update').click()
  // The link has to arrive while the request is under way, so this state is awaited first.
  await expect(page.getByText('Updating...')).toBeVisible()
  await openLink()
  // The screen is gone although nobody answered a question.
  await expect(page.getByText('Updating...')).toBeHidden()
})

test('in large letters a new code still keeps to one line, with room at its sides', async ({ page }) => {
  // Large letters leave less room on a line, which a narrow window imitates.
  await page.setViewportSize({ width: 277, height: 585 })
  await openEntry(page, 6)
  await page.getByRole('textbox', { name: 'Code' }).fill('271828')
  await button(page, 'Update').click()
  const digits = page.getByText('271828', { exact: true })
  await expect(page.getByText('Updating...')).toBeVisible()
  // Without a box all three values are zero, and then x > 12 fails, so missing digits cannot pass.
  const { x = 0, width = 0, height = 0 } = (await digits.boundingBox()) ?? {}
  // There must be more than 12 pixels on the left and 4 on the right. With x 20 and width 240 the
  // digits end at 260, below the limit of 273. A height under 70 rules out a second line.
  expect([x > 12, x + width < 277 - 4, height < 70]).toEqual([true, true, true])
})
