/*
 * Drives the schedules of a device through the page: they are made, edited, copied and deleted,
 * also when a time is taken, a reply is lost, the network is gone or somebody else changes the
 * list meanwhile. openSchedules signs in and opens the list from the device's menu; card then
 * finds a schedule by its accessible name, and choose and typeTime work inside that card. Tests
 * alter platform.world or add faults under the patterns in requests, and use the same patterns to
 * count what was sent. Where a change is made decides what is tested: before signing in the app
 * starts with it, afterwards it has to find out.
 */
import type { Locator, Page } from '@playwright/test'
import { residents, units } from '../local-platform'
import { countEvents } from './countEvents'
import { expectAccessible } from './expectAccessible'
import { button } from './find'
import { expect, test } from './flow'
import { openedPackage, openNotification, raiseNotification } from './openNotification'
import { openSignedIn } from './signIn'
import { drag } from './touch'

// The 500 comes from the refused requests below, and ERR_ from connections that are cut off or
// offline.
test.use({ expectedErrors: [/status of (404|500)|ERR_/] })

const [LOCK, THERMOSTAT] = [2001, 2002]
const requests = {
  create: 'POST /v2/units/*/automations',
  change: 'PATCH /v2/units/*/automations/*',
  delete: 'DELETE /v2/units/*/automations/*',
}

/**
 * The device must have its menu on the screen that follows signing in, as the helper doesn't
 * change tabs.
 */
async function openSchedules(page: Page, device: string) {
  await openSignedIn(page, residents.ben)
  await page.getByRole('button', { name: `${device} Menu` }).press('Enter')
  await page.getByRole('menuitem', { name: 'Schedule', exact: true }).press('Enter')
}
/**
 * The locator is looked up anew at each use, so the pattern must go on matching. A stored schedule
 * keeps its saved name while it has a draft, whereas the name of a new one follows what has been
 * entered. /LOCK, / also matches 'UNLOCK, ', so it still finds a card after that change.
 */
const card = (page: Page, name: string | RegExp) => page.getByRole('group', { name })
/**
 * Taps one name after another, since each tap waits for the promise before it. A name ending in
 * 'day' is a checkbox and others are radios: 'Cool', 'Friday' taps a radio, then a checkbox. A tap
 * toggles a checkbox, so a day that is already ticked would be cleared.
 */
const choose = (place: Locator, ...names: string[]) =>
  names.reduce(
    (before, name) => before.then(() => place.getByRole(/day$/.test(name) ? 'checkbox' : 'radio', { name }).tap()),
    Promise.resolve(),
  )
/**
 * Types key by key, as a resident would: '730a' becomes 7:30 AM. A further call starts the entry
 * over, so '7' followed by '730a' also ends as 7:30 AM.
 */
async function typeTime(place: Locator, keys: string) {
  await place.getByRole('textbox').first().focus()
  await place.page().keyboard.type(keys)
}

test('a lock gets its first schedule, which is changed and deleted', async ({ page, platform }) => {
  await openSchedules(page, 'Front Door')
  await expectAccessible(page)
  await page.getByRole('button', { name: /No Schedules set up yet/ }).press('Enter')
  const lock = card(page, /LOCK, /)
  await expect(lock).toBeFocused()
  await expect(page.getByText('No days selected • No time set')).toBeVisible()
  await choose(lock, 'Monday', 'Sunday')
  await typeTime(lock, '7')
  await expect(lock.getByText('Enter the hour and the minutes')).toBeVisible()
  // An hour alone is not yet a time, so the save stays closed even though days are chosen.
  await expect(button(lock, 'Save Changes')).toBeDisabled()
  await expectAccessible(page)
  await typeTime(lock, '730a')
  await button(lock, 'Save Changes').press('Enter')

  // Monday was tapped before Sunday, yet Sunday comes first here and in the request: the days
  // follow the week, not the taps.
  await button(lock, 'Edit schedule: LOCK, Sun, Mon • 7:30 AM').press('Enter')
  await choose(lock, 'Unlock')
  await expect(lock.getByText('Draft')).toBeVisible()
  await button(lock, 'Save Changes').press('Enter')
  await expect(lock.getByText('UNLOCK', { exact: true })).toBeVisible()
  // One change is expected in all. Unlocking is 'locked' with the string 'false', and 7:30 AM is
  // sent on a 24-hour clock with seconds.
  expect(platform.received({ on: requests.change }).map(({ body }) => body)).toEqual([
    expect.objectContaining({
      device_attribute_effects: [{ device_id: LOCK, attribute: 'locked', target_state: 'false' }],
      time_cause: { time: '07:30:00', repeat_on: ['Sunday', 'Monday'] },
    }),
  ])
  await button(lock, 'Delete Schedule').press('Enter')
  await button(page.getByRole('dialog'), 'Delete').press('Enter')
  await expect(page.getByText('No Schedules set up yet')).toBeVisible()
  // The card that held the delete button is gone, so the focus needs a new place for those who use
  // a keyboard or a screen reader.
  await expect(button(page, 'Add new schedule')).toBeFocused()
})

test('a finger on a schedule, which a swipe deletes, scrolls the page', async ({ page }) => {
  // A low window, so that the list has room to scroll.
  await page.setViewportSize({ width: 390, height: 480 })
  await openSchedules(page, 'Living Room')
  const first = card(page, /COOL TO|AUTO/).first()
  // Waits until the card rests at its margin, because a position read while the screen still moves
  // would be of no use.
  await expect.poll(async () => (await first.boundingBox())?.x).toBe(16)
  // If there were no box, y would be NaN and the comparison at the end could not hold.
  const { y } = (await first.boundingBox()) ?? { y: NaN }
  await drag(page, { x: 200, y: y + 30 }, { y: -150 })
  // The finger moves up by 150 pixels. A scroll of more than 50 is enough, as browsers let the
  // first part of a drag pass before they scroll.
  await expect.poll(async () => (await first.boundingBox())?.y).toBeLessThan(y - 50)
})

/** In place of a finger. */
async function swipe(page: Page, place: Locator) {
  await expect.poll(async () => (await place.boundingBox())?.x).toBe(16)
  // hover counts from the corner of the card and mouse.move from that of the page. With the card
  // at 16 the press lands at 276, so moving to 26 is a swipe of 250 pixels to the left. The steps
  // send moves in between instead of a single jump.
  await place.hover({ position: { x: 260, y: 12 } })
  await page.mouse.down()
  await page.mouse.move(26, 0, { steps: 10 })
  await page.mouse.up()
}

test('a preset is copied; the copy and another card are edited at once, and a swipe deletes', async ({
  page,
  platform,
}) => {
  await openSchedules(page, 'Living Room')
  const own = card(page, /COOL TO 70°F/)
  await own.getByRole('button', { name: /^Edit/ }).tap()
  // This draft stays unsaved while the preset is opened and copied, to show that two cards can be
  // edited side by side.
  await choose(own, 'Heat')
  await card(page, /AUTO/).getByRole('button', { name: /^Edit/ }).tap()
  await button(page, 'Create a Custom Schedule').tap()
  await button(page.getByRole('dialog'), 'Create a Custom Schedule').tap()
  // The copy bears the same name as its preset and stands before it, hence first().
  const copy = card(page, /AUTO/).first()
  await button(copy, 'Save Changes').tap()
  await expect(card(page, /AUTO/)).toHaveCount(2)
  await expect(button(copy, 'Save Changes')).toBeHidden()
  // Saving the copy must neither save nor drop the draft in the other card.
  await expect(own.getByText('Draft')).toBeVisible()
  // The copy takes over the time and the days of its preset.
  expect(platform.received({ on: requests.create }).map(({ body }) => body)).toEqual([
    expect.objectContaining({ time_cause: { time: '22:00:00', repeat_on: ['Sunday', 'Saturday'] } }),
  ])
  await swipe(page, copy)
  await button(page.getByRole('dialog'), 'Cancel').tap()
  // A cancelled deletion leaves the card in place. The helper waits for it at 16 again, so this
  // also checks that it has slid back.
  await swipe(page, copy)
  await button(page.getByRole('dialog'), 'Delete').tap()
  await expect(card(page, /AUTO/)).toHaveCount(1)

  await button(page, 'Go back').tap()
  await expect(page.getByText('You have unsaved changes.')).toBeVisible()
  await button(page, 'Stay and Finish').tap()
  await button(own, 'Save Changes').tap()
  await expect(own.getByText('Draft')).toBeHidden()
  // No draft is left, so this time the way back is open without a question.
  await button(page, 'Go back').tap()
  await expect(page.getByRole('heading', { name: 'Schedules' })).toBeHidden()
})

test("a new schedule leaves another device's list alone, which is still open on its tab", async ({ page }) => {
  await openSchedules(page, 'Living Room')
  await expect(card(page, /COOL TO/)).toBeVisible()
  // The thermostat's list stays open under the Dashboard tab while the lamp's is opened under
  // Smart Home. Both are then alive at once, and a new card in one could turn up in the other.
  await page.getByRole('button', { name: 'Smart Home, tab' }).tap()
  await page.getByRole('button', { name: 'Bedroom Lamp Menu' }).press('Enter')
  await page.getByRole('menuitem', { name: 'Schedule', exact: true }).press('Enter')
  await button(page, 'Add new schedule').tap()
  await expect(card(page, /^OFF/)).toBeVisible()
  await button(page, 'Go back').tap()
  await page.getByRole('button', { name: 'Dashboard, tab' }).tap()
  await expect(card(page, /COOL TO/)).toBeVisible()
  await expect(card(page, /^OFF/)).toBeHidden()
})

test('the sheet for a new schedule shows and explains the presets, which stand there by their names', async ({
  page,
  platform,
}) => {
  // Done before signing in. A unit with a preset gets a second one that differs in id, name and
  // time, so that the sheet has two to show and their order can be checked.
  for (const { automations } of platform.world.units) {
    const preset = automations.find(({ is_system_generated: isPreset }) => isPreset)
    const time_cause = { time: '09:00:00', repeat_on: ['Monday' as const] }
    if (preset) automations.push({ ...preset, id: 899, name: 'Away at Work', time_cause })
  }
  await openSchedules(page, 'Living Room')
  await button(page, 'Add new schedule').tap()
  await expect(page.getByRole('main', { name: 'Create New' })).toBeFocused()
  // The focus starts on the sheet itself, and the first Tab must reach its first choice rather
  // than something in the list behind it.
  await page.keyboard.press('Tab')
  await expect(page.getByRole('button', { name: /^Custom Schedule/ })).toBeFocused()
  await page.getByRole('button', { name: /^Community Preset, Select/ }).tap()
  // Finds each name twice, once in the sheet and once in the list, which makes four.
  const names = page.getByText(/^(Away at Work|Weekend Savings)$/)
  // The list below the sheet has them in the order of the week.
  await expect(names).toHaveText(['Weekend Savings', 'Away at Work', 'Away at Work', 'Weekend Savings'])
  await page.getByRole('button', { name: /Learn More/ }).press('Enter')
  await expect(page.getByRole('link', { name: 'Discover the power of schedules' })).toBeVisible()
  await expectAccessible(page)
  await expect(page.getByRole('heading', { level: 1, name: /^Learn More/ })).toBeVisible()
  await expect(button(page.getByRole('group', { name: /^Learn More/ }), 'Close')).toBeFocused()
  // Close has the focus, so Enter returns to the sheet, and the focus to the button that opened
  // the explanation. Closing the sheet then hands it back to 'Add new schedule' in the same way.
  await page.keyboard.press('Enter')
  await expect(names).toHaveCount(4)
  await expect(page.getByRole('button', { name: /Learn More/ })).toBeFocused()
  await button(page, 'Close').press('Enter')
  await expect(button(page, 'Add new schedule')).toBeFocused()
})

test("a time that is taken can't be saved, and setpoints end at the community's limits", async ({ page, platform }) => {
  // The page shows Celsius, while the setpoint in the request below is in Fahrenheit.
  platform.setUnit({ id: units.everything, detail: { temperature_scale: 'celsius' } })
  await openSchedules(page, 'Living Room')
  await button(page, 'Add new schedule').tap()
  await page.getByRole('button', { name: /^Custom Schedule/ }).tap()
  // The name of this new card follows its entries, so the pattern takes it without a time and at
  // 9:00 PM. It doesn't match 10:00 PM, which is why the steps in between search the page or go by
  // the setpoint.
  const blank = card(page, /• (No time set|9:00 PM)/)
  await expect(blank).toBeFocused()
  await choose(blank, 'Cool', 'Friday')
  // The stored cooling schedule runs on weekdays at 10:00 PM, so Friday is taken at that hour but
  // free at 9:00 PM.
  await typeTime(blank, '1000p')
  await expect(page.getByText('Friday has an event scheduled at 10:00 PM.')).toBeVisible()
  await expect(button(page, 'Save Changes')).toBeDisabled()
  await typeTime(page.getByRole('group', { name: /^COOL TO 24°C/ }), '0900p')
  await expect(blank.getByText('24°C', { exact: true })).toBeVisible()

  const colder = button(blank, 'Decrement cool setpoint')
  // Goes on until the button is disabled at the limit, so the number of steps need not be known
  // here.
  while (await colder.isEnabled()) await colder.press('Enter')
  // The limit is 60°F: (60 - 32) × 5 / 9 is about 15.56, shown as 15.5°C. The request must carry
  // '60', not a value worked back from the rounded one, which would be 59.9.
  await expect(blank.getByText('15.5°C', { exact: true })).toBeVisible()
  // The button that was pressed is now disabled and can't keep the focus, so its counterpart takes
  // it.
  await expect(button(blank, 'Increment cool setpoint')).toBeFocused()
  await button(blank, 'Save Changes').press('Enter')
  await expect(page.getByText('Schedule saved successfully')).toBeVisible()
  await expect(page.getByRole('group', { name: /^COOL TO 15.5°C/ })).toBeVisible()
  expect(platform.received({ on: requests.create }).map(({ body }) => body)).toEqual([
    expect.objectContaining({
      device_attribute_effects: [
        { device_id: THERMOSTAT, attribute: 'mode', target_state: 'cool' },
        { device_id: THERMOSTAT, attribute: 'fan_mode', target_state: 'auto' },
        { device_id: THERMOSTAT, attribute: 'cooling_setpoint', target_state: '60' },
      ],
    }),
  ])
})

test('a time that a second resident takes meanwhile is found taken at the save', async ({ page, platform }) => {
  await openSchedules(page, 'Front Door')
  await page.getByRole('button', { name: /No Schedules set up yet/ }).tap()
  const lock = card(page, /LOCK, /)
  await choose(lock, 'Monday')
  await typeTime(lock, '730a')
  // Changes the platform after the page has read the list, so the page still takes Monday at 7:30
  // for free. A stored schedule serves as the model for the other fields. The new one unlocks
  // while the draft locks: the time alone makes them clash.
  for (const { automations } of platform.world.units) {
    const schedule = automations.find(({ time_cause }) => time_cause.time)
    const time_cause = { time: '07:30:00', repeat_on: ['Monday' as const] }
    const device_attribute_effects = [{ device_id: LOCK, attribute: 'locked', target_state: 'false' }]
    if (schedule) automations.push({ ...schedule, id: 899, time_cause, device_attribute_effects })
  }
  await button(lock, 'Save Changes').tap()
  await expect(page.getByText('Monday has an event scheduled at 7:30 AM.')).toBeVisible()
  await expect(button(lock, 'Save Changes')).toBeDisabled()
  // The clash has to be found before a request to create is sent, not by a refusal.
  expect(platform.received({ on: requests.create })).toEqual([])
})

test("the button for another schedule doesn't lie over the controls of an open one", async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 760 })
  await openSchedules(page, 'Living Room')
  const own = card(page, /COOL TO/)
  await own.getByRole('button', { name: /^Edit/ }).tap()
  // Compares the top of the button with the lower edge of the card. While either has no box the
  // result is not true, and the poll tries again.
  const isBelow = async () => {
    const [open, add] = [await own.boundingBox(), await button(page, 'Add new schedule').boundingBox()]
    return open && add && add.y > open.y + open.height
  }
  await expect.poll(isBelow).toBe(true)
})

test('a refused save and delete say so, and are neither sent twice nor counted', async ({ page, platform }) => {
  // Each kind of request fails once, after a second in which the controls can be seen disabled.
  // The next one of that kind goes through, which the second deletion needs.
  for (const on of Object.values(requests)) platform.addFault({ on, delay: 1000, times: 1, status: 500 })
  await openSchedules(page, 'Living Room')
  const own = card(page, /COOL TO/)
  await own.getByRole('button', { name: /^Edit/ }).press('Enter')
  await button(own, 'Increment cool setpoint').press('Enter')
  await button(own, 'Save Changes').press('Enter')
  await expect(button(own, 'Increment cool setpoint')).toBeDisabled()
  await expect(page.getByText('Error updating schedule')).toBeVisible()
  // One step up from 70°F. The refusal must leave the resident's entry in the card.
  await expect(own.getByText('71°F', { exact: true })).toBeVisible()

  const preset = card(page, /AUTO/)
  await preset.getByRole('button', { name: /^Edit/ }).press('Enter')
  await button(preset, 'Delete Schedule').press('Enter')
  await button(page.getByRole('dialog'), 'Delete').press('Enter')
  await expect(button(preset, 'Create a Custom Schedule')).toBeDisabled()
  await expect(page.getByText('Error deleting schedule')).toBeVisible()
  // Counted before the second try, so a repeat by the app itself would show as two.
  expect(platform.received({ on: requests.change })).toHaveLength(1)
  expect(platform.received({ on: requests.delete })).toHaveLength(1)
  expect(await countEvents(page, 'delete_schedule')).toBe(0)

  await button(preset, 'Delete Schedule').press('Enter')
  await button(page.getByRole('dialog'), 'Delete').press('Enter')
  await expect(preset).toBeHidden()
  // Only the deletion that succeeded is counted, though two were confirmed.
  expect(await countEvents(page, 'delete_schedule')).toBe(1)
})

test('a lost reply to a save or a delete makes no difference', async ({ page, platform }) => {
  // A request that is cut off still takes effect on the platform, and only its reply is lost. This
  // differs from a refusal, after which nothing has changed.
  for (const on of Object.values(requests)) platform.addFault({ on, cutOff: true, times: 1 })
  await openSchedules(page, 'Front Door')
  await page.getByRole('button', { name: /No Schedules set up yet/ }).tap()
  const lock = card(page, /LOCK, /)
  await choose(lock, 'Monday')
  await typeTime(lock, '730a')
  await button(lock, 'Save Changes').tap()
  // The card can be opened as a stored schedule although the reply to its creation never came.
  await button(lock, 'Edit schedule: LOCK, Mon • 7:30 AM').tap()
  await choose(lock, 'Unlock')
  await button(lock, 'Save Changes').tap()
  await expect(lock.getByText('UNLOCK', { exact: true })).toBeVisible()
  await expect(lock.getByText('Draft')).toBeHidden()
  await button(lock, 'Delete Schedule').tap()
  await button(page.getByRole('dialog'), 'Delete').tap()
  await expect(page.getByText('No Schedules set up yet')).toBeVisible()
  // One request of each kind: the app may find out how it ended, but must not send it again.
  for (const on of Object.values(requests)) expect(platform.received({ on })).toHaveLength(1)
})

test('a new schedule of which nobody can tell whether it was saved is made once', async ({ page, platform }) => {
  await openSchedules(page, 'Front Door')
  await page.getByRole('button', { name: /No Schedules set up yet/ }).tap()
  // Later a stored schedule with the same name stands beside the draft, so first() keeps to one
  // card.
  const lock = card(page, /LOCK, /).first()
  await choose(lock, 'Monday')
  await typeTime(lock, '730a')
  platform.addFault({ on: requests.create, cutOff: true, times: 1 })
  // With the list failing too, the app can't look up whether the schedule was made. This fault has
  // no limit and lasts until clearFaults.
  platform.addFault({ on: 'GET /v2/units/*/automations', cutOff: true })
  await button(lock, 'Save Changes').tap()
  await expect(page.getByText(/^We couldn't tell whether this was done/)).toBeVisible({ timeout: 20_000 })
  platform.clearFaults()
  // What has failed several times is tried again after a pause.
  await expect(card(page, 'LOCK, Mon • 7:30 AM')).toHaveCount(2, { timeout: 30_000 })
  // One of the two cards is the stored schedule and the other the draft, which still counts as
  // unfinished and therefore holds the resident back.
  await button(page, 'Go back').tap()
  await expect(page.getByText("You haven't finished saving your schedule.")).toBeVisible()
  await button(page, 'Stay and Finish').tap()
  // This save has to recognise the stored twin: the two cards become one, and the requests to
  // create stay at one.
  await button(lock, 'Save Changes').tap()
  await expect(card(page, 'LOCK, Mon • 7:30 AM')).toHaveCount(1)
  expect(platform.received({ on: requests.create })).toHaveLength(1)
})

test('a save makes a schedule anew that somebody else has deleted meanwhile', async ({ page, platform }) => {
  await openSchedules(page, 'Living Room')
  const own = card(page, /COOL TO 70°F/)
  await own.getByRole('button', { name: /^Edit/ }).tap()
  await choose(own, 'Heat')
  // Empties the lists after the draft was begun, presets included.
  for (const unit of platform.world.units) Object.assign(unit, { automations: [] })
  // The list is read again when the resident comes back to it.
  await openNotification(page, units.everything)
  await button(page, 'Back').tap()
  // The missing preset shows that the empty list has arrived. Only then does the save test a
  // schedule that is gone, with its draft still open.
  await expect(card(page, /AUTO/)).toBeHidden()
  await button(own, 'Save Changes').tap()
  await expect(page.getByText('Schedule saved successfully')).toBeVisible()
  // The days and the time come from the deleted schedule, the mode and setpoint from the draft.
  await expect(page.getByRole('button', { name: 'Edit schedule: HEAT TO 65°F, Weekdays • 10:00 PM' })).toBeVisible()
  await expect(page.getByRole('group')).toHaveCount(1)
})

test('a copied preset stays open when the schedule whose place it took is saved late', async ({ page, platform }) => {
  // The delay must outlast opening and copying the preset, so that the first save ends while the
  // copy is open.
  platform.addFault({ on: requests.create, delay: 4000, times: 1 })
  await openSchedules(page, 'Living Room')
  await button(page, 'Add new schedule').tap()
  await page.getByRole('button', { name: /^Custom Schedule/ }).tap()
  const blank = card(page, /^OFF/)
  await choose(blank, 'Friday')
  await typeTime(blank, '0900p')
  await button(blank, 'Save Changes').tap()
  // Opened while the blank schedule is still being saved.
  await card(page, /AUTO/).getByRole('button', { name: /^Edit/ }).tap()
  await button(page, 'Create a Custom Schedule').tap()
  await button(page.getByRole('dialog'), 'Create a Custom Schedule').tap()
  await expect(card(page, 'OFF, Fri • 9:00 PM')).toBeVisible()
  // The save button can only be tapped if the late success has left the copy open. The two
  // requests are the slow one and this one.
  await button(card(page, /AUTO/).first(), 'Save Changes').tap()
  await expect.poll(() => platform.received({ on: requests.create }).length).toBe(2)
})

test('a mode comes back with its stored setpoint, though the card was closed meanwhile', async ({ page }) => {
  await openSchedules(page, 'Living Room')
  const own = card(page, /COOL TO 70°F/)
  await own.getByRole('button', { name: /^Edit/ }).tap()
  await choose(own, 'Heat')
  // Closing the card doesn't drop the draft, so the stored setpoint must outlive both the change
  // of mode and the closing.
  await own.getByRole('button', { name: /^Close/ }).tap()
  await own.getByRole('button', { name: /^Edit/ }).tap()
  await choose(own, 'Cool')
  await expect(own.getByText('70°F', { exact: true })).toBeVisible()
  // Back at Cool with 70°F the card equals what is stored, so it no longer counts as a draft.
  await expect(own.getByText('Draft')).toBeHidden()
})

test('a schedule that was begun from the dashboard is not lost unasked to a notification for another apartment', async ({
  page,
}) => {
  await openSignedIn(page, residents.ana)
  await button(page, 'Apartment 204').tap()
  await page.getByRole('button', { name: 'Front Door Menu' }).press('Enter')
  await page.getByRole('menuitem', { name: 'Schedule', exact: true }).press('Enter')
  await button(page, 'Add new schedule').tap()
  // One chosen day is enough to make this an unsaved schedule.
  await choose(card(page, /LOCK, /), 'Monday')
  // The schedule is now out of sight on another tab, and the notification must ask about it all
  // the same.
  await page.getByRole('button', { name: 'Community, tab' }).tap()
  await raiseNotification(page, units.plain)
  await button(page, 'Stay and Finish').tap()
  // Staying brings the card back into view with its Monday.
  await expect(card(page, /LOCK, Mon/)).toBeVisible()
  // The same notification again, this time to see that leaving does open the package.
  await raiseNotification(page, units.plain)
  await button(page, 'Leave Without Saving').tap()
  await expect(openedPackage(page)).toBeVisible()
})

test('without network a tap says why nothing happens', async ({ page, context }) => {
  await openSchedules(page, 'Living Room')
  const own = card(page, /COOL TO/)
  await own.getByRole('button', { name: /^Edit/ }).tap()
  await choose(own, 'Heat')
  await context.setOffline(true)
  // Waits until the page has noticed the loss of network, as a press before that would test
  // something else. Being in the document is enough; it need not be visible.
  await expect(page.getByText("You're offline").first()).toBeAttached()
  for (const name of ['Save Changes', 'Delete Schedule', 'Add new schedule']) {
    await button(page, name).press('Enter')
    await expect(page.getByText('Not available while offline')).toBeVisible()
    // Removes the message, so that the next round can't pass on the one from this round.
    await button(page, 'Dismiss').tap()
  }
  // None of the three presses may have cost the resident the draft.
  await expect(own.getByText('Draft')).toBeVisible()
})
