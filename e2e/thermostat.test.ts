import type { Page } from '@playwright/test'
import { residents } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

test.use({ expectedErrors: [/status of (429|500)/] })

const THERMOSTAT = 2002

/** The thermostat of Ben's living room, which cools to 74°F; his community allows no less than 60°F. */
const card = (page: Page) => page.getByRole('group', { name: 'Living Room', exact: true })
const press = (page: Page, name: string) => card(page).getByRole('button', { name, exact: true }).tap()
const expectText = (page: Page, text: string) => expect(card(page).getByText(text, { exact: true })).toBeVisible()

const chooseDetailed = (page: Page) => page.addInitScript(() => localStorage.setItem('widgetVariant', 'variant_a'))

/** Where each look says that the fan runs. */
const looks = {
  compact: (page: Page) => card(page).getByText('Idle | Fan On'),
  detailed: (page: Page) => card(page).getByRole('img', { name: /fan mode on/ }),
}

for (const [look, findFan] of Object.entries(looks)) {
  test.describe(`the ${look} card`, () => {
    if (look === 'detailed') test.beforeEach(({ page }) => chooseDetailed(page))

    test('quick steps become one command, and the card goes on to what the thermostat reports', async ({
      page,
      platform,
    }) => {
      await openSignedIn(page, residents.ben)
      for (let step = 0; step < 3; step++) await press(page, 'Increment cool setpoint')
      await expectText(page, '77°F')
      const button = (name: string) => card(page).getByRole('button', { name, exact: true })
      await button('Fan').press('Enter')
      await expect(button('On')).toBeFocused()
      await button('On').press('Enter')
      await expect(button('Fan')).toBeFocused()
      await expect(findFan(page)).toBeVisible()
      await expect.poll(() => platform.received({ on: 'PATCH /v2/devices/*' }).map(({ body }) => body)).toHaveLength(1)
      platform.changeAtDevice({ id: THERMOSTAT, attributes: [{ name: 'cooling_setpoint', state: '70' }] })
      await expectText(page, '70°F')
      await press(page, 'Mode')
      await press(page, 'Heat')
      await expectText(page, '68°F')
    })

    test("a step ends at the community's limit, with a word about it that can be closed", async ({
      page,
      platform,
    }) => {
      platform.changeAtDevice({ id: THERMOSTAT, attributes: [{ name: 'cooling_setpoint', state: '61' }] })
      await openSignedIn(page, residents.ben)
      await card(page).getByRole('button', { name: 'Decrement cool setpoint' }).press('Enter')
      await expectText(page, 'To save energy, your community has a minimum setpoint of 60°F')
      await expect(card(page).getByRole('button', { name: 'Decrement cool setpoint' })).toBeDisabled()
      await expect(card(page).getByRole('button', { name: 'Increment cool setpoint' })).toBeFocused()
      await expectAccessible(page)
      await press(page, 'close')
      await expect(card(page).getByText('Minimum reached')).toBeHidden()
      await press(page, 'Increment cool setpoint')
      await press(page, 'Decrement cool setpoint')
      await expectText(page, 'Minimum reached')
    })

    test('away mode goes off from a phone that never set it up, and stays on when that is refused', async ({
      page,
      platform,
    }) => {
      platform.setDevice({ id: THERMOSTAT, paused: true })
      platform.addFault({ on: 'PUT /v2/units/*/pause-automations', status: 500, times: 1 })
      await openSignedIn(page, residents.ben)
      await press(page, 'Disable Away Mode')
      await expect(page.getByText('Unable to disable Away Mode')).toBeVisible()
      // The banner may lie over the button. It goes with the next try.
      await card(page).getByRole('button', { name: 'Disable Away Mode' }).press('Enter')
      await press(page, 'Away')
      await expect(card(page).getByRole('button', { name: 'Configure Away' })).toBeVisible()
    })
  })
}

test('the detailed card names the next schedule, leads to all of them, and tries again to read them', async ({
  page,
  platform,
}) => {
  platform.addFault({ on: 'GET /v2/units/*/automations', status: 429 })
  await chooseDetailed(page)
  await openSignedIn(page, residents.ben)
  const retry = card(page).getByRole('button', { name: /Try again/ })
  await expect(retry).toBeVisible()
  await expectAccessible(page)
  platform.clearFaults()
  await retry.press('Enter')
  const line = card(page).getByRole('button', { name: /10:00 PM/ })
  await expect(line).toBeFocused()
  await line.press('Enter')
  await expect(page.getByRole('heading', { name: 'Schedules' })).toBeVisible()
})

test.describe('with the phone on a journey', () => {
  // Most of a day ahead.
  test.use({ timezoneId: 'Pacific/Kiritimati' })

  test('the next schedule is the one that comes next at home', async ({ page, platform }) => {
    const schedule = (id: number, mode: string, hoursAhead: number) => {
      const run = new Date(Date.now() + hoursAhead * 3_600_000)
      const write = (options: Intl.DateTimeFormatOptions) =>
        run.toLocaleString('en-GB', { timeZone: 'America/Chicago', ...options })
      const time_cause = { time: write({ timeStyle: 'medium' }), repeat_on: [write({ weekday: 'long' }) as 'Monday'] }
      return {
        id,
        time_cause,
        device_attribute_effects: [{ device_id: THERMOSTAT, attribute: 'mode', target_state: mode }],
      }
    }
    for (const unit of platform.world.units) {
      const [any] = unit.automations
      if (any)
        unit.automations = [schedule(1, 'heat', 2), schedule(2, 'cool', 22)].map((each) => ({
          ...any,
          ...each,
          device_attribute_causes: [],
        }))
    }
    await chooseDetailed(page)
    await openSignedIn(page, residents.ben)
    await expect(card(page).getByRole('button', { name: /^Heat, / })).toBeVisible()
  })
})

test('on a narrow phone both setpoints keep their steps inside the card', async ({ page, platform }) => {
  await page.setViewportSize({ width: 277, height: 560 })
  platform.changeAtDevice({ id: THERMOSTAT, attributes: [{ name: 'mode', state: 'auto' }] })
  await openSignedIn(page, residents.ben)
  const [around, step] = await Promise.all([
    card(page).boundingBox(),
    card(page).getByRole('button', { name: 'Increment cool setpoint' }).boundingBox(),
  ])
  const PADDING = 16 // Of the card.
  expect(Number(step?.x) + Number(step?.width)).toBeLessThan(Number(around?.x) + Number(around?.width) - PADDING)
})

test('the look of all thermostats is changed by one switch, which their menus lead to', async ({ page }) => {
  await openSignedIn(page, residents.ben)
  await page.getByRole('button', { name: 'Living Room Menu' }).click()
  await page.getByRole('button', { name: 'Widget Style' }).click()
  await page.getByRole('switch', { name: 'Detailed widget appearance' }).press('Space')
  await expect(page.getByRole('switch')).toBeChecked()
  await page.getByRole('button', { name: 'Go back' }).click()
  await expect(card(page).getByText('Cooling to', { exact: true })).toBeVisible()
})
