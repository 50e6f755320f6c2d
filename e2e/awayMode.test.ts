/*
 * Goes through away mode of a thermostat in the browser, from its card on the dashboard or its
 * menu to the settings and back. The settings have to be saved once before the card offers to turn
 * it on, so the tests that turn it on begin by configuring it. The others look at leaving the
 * settings, by keyboard with and without unsaved choices, and at how a choice looks after a tap.
 */
import type { Page } from '@playwright/test'
import { residents } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { press } from './find'
import { expect, test } from './flow'
import { loseLine } from './loseLine'
import { openSignedIn } from './signIn'

/**
 * The exact name keeps out groups whose names merely contain that of the room.
 */
const card = (page: Page) => page.getByRole('group', { name: 'Living Room', exact: true })
/**
 * Without the exact name, Mode would also match the group Fan Mode, which has an Auto of its own.
 */
const choose = (page: Page, group: string, name: string) =>
  page.getByRole('radiogroup', { name: group, exact: true }).getByRole('radio', { name }).tap()

test('away mode is set up from the card, sets the thermostat to what was chosen, and goes off again', async ({
  page,
}) => {
  await openSignedIn(page, residents.ben)
  await press(page, 'Away')
  await press(page, 'Configure Away')
  await expect(page.getByRole('heading', { name: "You're one tap away from big savings!" })).toBeVisible()
  await expectAccessible(page)
  await press(page, 'Continue')
  await choose(page, 'Mode', 'Heat')
  await press(page, 'Decrement heat setpoint')
  // One step down from the proposed setpoint. The same 67 is expected on the card at the end,
  // which ties the saved settings to the thermostat.
  await expect(page.getByRole('status')).toHaveText('Heat Mode 67°')
  await press(page, 'Save Away Mode Settings')
  await expectAccessible(page)
  await press(page, 'Save')

  await press(page, 'Away')
  await press(page, 'On')
  // The button is waited for until it is enabled, because the change has to be finished before it
  // can be undone.
  await expect(card(page).getByRole('button', { name: 'Disable Away Mode' })).toBeEnabled()
  await press(page, 'Disable Away Mode')
  await press(page, 'Away')
  await expect(card(page).getByText('67°F')).toBeVisible()
})

test.describe(() => {
  // Applies to the test in this block alone, so a network error in the other tests still counts as
  // unexpected.
  test.use({ expectedErrors: [/ERR_/] })

  test('away mode that comes on while the line is gone is no failure', async ({ page }) => {
    await openSignedIn(page, residents.ben)
    await press(page, 'Away')
    await press(page, 'Configure Away')
    await press(page, 'Continue')
    await press(page, 'Save Away Mode Settings')
    await press(page, 'Save')
    // Comes after the settings have been saved, so that the loss hits the turning on and not the
    // setup.
    await loseLine(page, 'PUT', '/pause-automations')
    await press(page, 'Away')
    await press(page, 'On')
    // The page gets up to 20 seconds to find out that away mode is on although the line was gone.
    // The message about a failure must not remain beside it.
    await expect(card(page).getByRole('button', { name: 'Disable Away Mode' })).toBeEnabled({ timeout: 20_000 })
    await expect(page.getByText('Unable to set Away Mode')).toBeHidden()
  })
})

test('the menu leads to the settings, which the keyboard leaves only after a question', async ({ page }) => {
  await openSignedIn(page, residents.ben)
  const open = async (option: string) => {
    await page.getByRole('button', { name: 'Living Room Menu' }).press('Enter')
    await page.getByRole('menuitem', { name: option }).press('Enter')
  }
  await open('Configure Away')
  await page.getByRole('button', { name: 'Continue' }).press('Enter')
  // Changes a choice by keyboard. It is this unsaved change that makes Go back ask a question.
  await page.getByRole('radio', { name: 'Cool' }).press('ArrowRight')
  await page.keyboard.press('Space')
  await page.getByRole('button', { name: 'Go back' }).press('Enter')
  await expect(page.getByText("You haven't finished setting up Away Mode")).toBeVisible()
  await expectAccessible(page)
  // Escape answers the question with staying: the dialog closes and Go back is still there to be
  // pressed again. Discard is what leads out.
  await page.keyboard.press('Escape')
  await expect(page.getByRole('dialog')).toBeHidden()
  await page.getByRole('button', { name: 'Go back' }).press('Enter')
  await page.getByRole('button', { name: 'Discard' }).press('Enter')
  await expect(card(page)).toBeVisible()

  // The second way in, through the card itself. Nothing is changed this time, so Go back leaves
  // without a question, and the focus returns to the button on the card that began it.
  await card(page).getByRole('button', { name: 'Away' }).press('Enter')
  await card(page).getByRole('button', { name: 'Configure Away' }).press('Enter')
  await page.getByRole('button', { name: 'Go back' }).press('Enter')
  await expect(card(page).getByRole('button', { name: 'Away' })).toBeFocused()
})

test('a choice that comes to stand where a tap was looks like the one above it', async ({ page }) => {
  // The size decides which choice comes to lie where Continue was tapped, so another one could
  // miss the case.
  await page.setViewportSize({ width: 360, height: 760 })
  await openSignedIn(page, residents.ben)
  await press(page, 'Away')
  await press(page, 'Configure Away')
  await press(page, 'Continue')
  // Both groups have a radio called Auto in the same state. Comparing the computed backgrounds
  // reveals a hover style that sticks to the one under the former tap, without naming a colour.
  const ground = (group: string) =>
    page
      .getByRole('radiogroup', { name: group, exact: true })
      .getByRole('radio', { name: 'Auto' })
      .evaluate((button) => getComputedStyle(button).backgroundColor)
  // The browser looks only after a moment what the tap's place holds.
  await page.waitForTimeout(1000)
  expect(await ground('Fan Mode')).toBe(await ground('Mode'))
})
