/*
 * Changes settings of thermostats through the page and checks both the messages and the requests
 * that reach the local platform. `openSettings` goes from a device's menu to one of its settings
 * screens, and `submit` finds the button that sends the form. The first test covers a form that is
 * validated, confirmed, refused once and then applied. The second covers a switch that takes
 * effect at once and has to report a result even when the device stays silent.
 */
import type { Page } from '@playwright/test'
import { residents } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

test.use({ expectedErrors: [/status of 500|ERR_CONTENT_LENGTH_MISMATCH/] })

/**
 * The id of the thermostat that the page calls Living Room; the platform is told by id which
 * device falls silent.
 */
const THERMOSTAT = 2002
const update = 'POST /v2/units/*/devices/*/resident-update-device-settings'

async function openSettings(page: Page, device: string, settings: string) {
  await page.getByRole('button', { name: `${device} Menu` }).click()
  await page.getByRole('menuitem', { name: 'Device Settings' }).click()
  await page.getByRole('link', { name: settings }).press('Enter')
}
const submit = (page: Page) => page.getByRole('button', { name: 'Submit' })

test("a thermostat's display is set: refused, then applied, and only what it offers is sent", async ({
  page,
  platform,
}) => {
  await openSignedIn(page, residents.ana)
  await page.getByRole('button', { name: 'Apartment 311' }).click()
  await openSettings(page, 'Upstairs', 'Thermostat Settings')
  await expect(page.getByText('Thermostat Display')).toBeVisible()
  await expectAccessible(page)
  // Nothing has been changed yet, so there is nothing to send.
  await expect(submit(page)).toBeDisabled()

  const active = page.getByRole('slider', { name: 'Active Display Brightness', exact: true })
  // The key takes the slider to its lowest value. That breaks two rules at once: its own minimum,
  // and the rule that another brightness may not exceed this one.
  await active.press('Home')
  await expect(page.getByText('Must be greater than 10%')).toBeVisible()
  await expect(page.getByText('Must be less than or equal to Active Display Brightness')).toBeVisible()
  // The highest value satisfies both rules again, without which the form could not be sent.
  await active.press('End')
  await page.getByRole('radio', { name: '°C' }).click()
  // Meanwhile another phone sets what isn't touched here.
  const upstairs = platform.world.units.flatMap(({ devices }) => devices).find(({ name }) => name === 'Upstairs')
  // The form was loaded before this change. Sending the value it loaded would undo what the other
  // phone has set, so the request checked below must carry 30.
  upstairs?.configuration.filter(({ name }) => name === 'display_timeout').forEach((held) => (held.value = [30]))

  platform.addFault({ on: update, status: 500, times: 1 })
  await submit(page).click()
  await page.getByRole('button', { name: 'Save and Apply Settings' }).click()
  await expect(page.getByText('Error applying settings')).toBeVisible()
  // The refused form is sent again without choosing anything anew, so it must have kept its
  // changes.
  await submit(page).click()
  await page.getByRole('button', { name: 'Save and Apply Settings' }).click()
  await expect(page.getByText('Applying Settings')).toBeVisible()
  await expect(page.getByText('Settings applied').first()).toBeVisible()
  await expect(page.getByText('Emergency Heat')).toBeVisible() // It has gone back by itself.
  // The last request is the one after the refusal. Its values are labels: the number 30 goes out
  // as the text "30", and °C as "Celsius".
  expect(platform.received({ on: update }).at(-1)?.body).toMatchObject({
    config_settings: expect.arrayContaining([
      { setting_label: 'display_timeout', expected_value_label: '30' },
      { setting_label: 'display_scale', expected_value_label: 'Celsius' },
    ]),
  })
  // The restart is a request of its own that may come after the message, hence the polling.
  await expect.poll(() => platform.received({ on: 'POST /v2/units/*/reboot' })).toHaveLength(1)
  await page.getByRole('button', { name: 'Go back' }).click()
  await expect(page.getByRole('group', { name: 'Upstairs', exact: true }).getByText(/°C/).first()).toBeVisible()
})

test('emergency heat says how it ended, also when the thermostat never answers', async ({ page, platform }) => {
  await openSignedIn(page, residents.ben)
  await openSettings(page, 'Living Room', 'Emergency Heat')
  const heat = page.getByRole('checkbox', { name: 'Use Emergency Heat' })
  platform.addFault({ on: 'PATCH /v2/devices/*', cutOff: true, times: 1 }) // The thermostat is told all the same.
  await heat.click()
  await expect(page.getByText('Emergency Heat has been enabled')).toBeVisible()
  await expect(heat).toBeChecked()

  platform.setDevice({ id: THERMOSTAT, conduct: 'silent' })
  // The second click must not send another change, which the count of requests at the end
  // confirms.
  await heat.dblclick()
  await expect(heat).toBeDisabled()
  await page.getByRole('button', { name: 'Go back' }).click()
  // The form has been left by now, so the message has to reach the resident on another screen. The
  // long timeout covers the time the page waits before it gives up on the device.
  await expect(page.getByText('This is taking longer than expected.')).toBeVisible({ timeout: 20_000 })
  await page.getByText('Emergency Heat', { exact: true }).click()
  // The device never confirmed the change, so the switch shows the last known state again.
  await expect(heat).toBeChecked()
  // One request for the first click and one for the double click.
  expect(platform.received({ on: 'PATCH /v2/devices/*' })).toHaveLength(2)
  await expectAccessible(page)
})
