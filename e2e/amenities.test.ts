/*
 * Reserves, moves and cancels a rooftop grill through the pages of the app, and compares what the
 * page says with what the platform holds. Most tests open the amenities, choose two hours on a
 * coming Saturday, and then submit, often after a fault has been set or the platform's data
 * changed behind the page. The browser runs on Tokyo time while all expected times are by the
 * clock of Chicago, so a mix-up of zones shows up as a wrong hour or day. Later tests cover
 * reminders, reservations that are over, and the photos.
 */
import { TZDate } from '@date-fns/tz'
import type { Page } from '@playwright/test'
import { addDays, format, nextSaturday } from 'date-fns'
import { residents, units, type Platform } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { buttonWith as button, shownText } from './find'
import { expect, test } from './flow'
import { hasWholeRing } from './hasWholeRing'
import { loseLine } from './loseLine'
import { openSignedIn } from './signIn'
import { turn } from './turn'

// Nowhere near the grill: it is tomorrow there for most of the day.
test.use({ timezoneId: 'Asia/Tokyo' })

const RESERVATIONS = '/v3/units/*/amenities/reservations'
// The day after tomorrow the grill is taken in the evening.
const saturday = nextSaturday(addDays(TZDate.tz('America/Chicago'), 2))
/** On that Saturday by the clock of the grill. */
const at = (hour: number) => {
  // The Saturday is three to nine days ahead, so it can't be the day whose evening is taken. From
  // a Wednesday, two days on is Friday and Saturday follows; from a Thursday, two days on is
  // itself a Saturday, and `nextSaturday` goes a week further.
  const [year, month, day] = [saturday.getFullYear(), saturday.getMonth(), saturday.getDate()]
  // Going through a plain `Date` gives UTC text ending in Z, so that `getBooked` can compare
  // starts as strings. 17 becomes 22:00Z in summer and 23:00Z in winter. Hour 24 rolls over to the
  // midnight that begins Sunday, which makes it the open end of the day.
  return new Date(new TZDate(year, month, day, hour, 'America/Chicago')).toISOString()
}

/**
 * Hands out the very object the platform holds, not a copy, so a test that alters its reservations
 * alters what the app reads next.
 */
const homeOf = (platform: Platform) => {
  const home = platform.world.units.find(({ id }) => id === units.everything)
  if (!home) throw new Error('There is no such home')
  return home
}
/** The starts of what is reserved, without those of before. */
const getBooked = (platform: Platform) =>
  homeOf(platform)
    .reservations.map(({ start_date_time }) => start_date_time)
    .filter((start) => start >= at(0) && start < at(24))

/** Nobody presses again before having read what went wrong. */
async function dismiss(page: Page, text: string | RegExp) {
  await expect(page.getByText(text)).toBeVisible()
  await button(page, 'Dismiss').tap()
  // Waiting until the text is gone keeps a later check for the same message from being met by the
  // old one.
  await expect(page.getByText(text)).toBeHidden()
}

/**
 * After a reload the tests repeat only the last two steps, as the session outlives it.
 */
async function openAmenities(page: Page) {
  await openSignedIn(page, residents.ben)
  await button(page, 'Community, tab').tap()
  await page.getByRole('tab', { name: 'Amenities' }).tap()
}

/** From the list of amenities up to the last look at two hours from five on. */
async function chooseTwoHours(page: Page) {
  await button(page, 'View Rooftop Grill').tap()
  await button(page, 'Reserve').tap()
  await button(page, /^Select Date/).tap()
  const day = page.getByRole('gridcell', { name: format(saturday, 'PPPP') })
  // `count()` doesn't wait. Without a first cell on screen it would give 0 for a calendar still
  // being drawn, and the next line would turn the month needlessly.
  await expect(page.getByRole('gridcell').first()).toBeVisible()
  // One press is enough, since a day at most nine days ahead lies in this month or the next.
  if ((await day.count()) === 0) await button(page, 'Next Month').tap()
  await day.tap()
  await button(page, /^Time Duration/).tap()
  // The form starts at one hour, so a single step makes two.
  await page.getByRole('group', { name: 'HR' }).getByRole('button', { name: 'increment' }).tap()
  await expect(page.getByText('2 hours', { exact: true }).last()).toBeVisible()
  await button(page, 'Close').tap()
  await page.getByRole('radio', { name: '5:00 PM - 7:00 PM' }).tap()
  // The second click meets the button that reserves.
  await button(page, 'Continue').dblclick()
  await expect(button(page, 'Submit Reservation')).toBeVisible()
}

test("the grill is reserved for two hours on Saturday, moved and cancelled, by the grill's own clock", async ({
  page,
  platform,
}) => {
  await openAmenities(page)
  // Opening at 10:00 AM in Chicago is midnight or 1:00 AM of the next day in Tokyo, so these hours
  // can't come from the browser's own zone.
  await expect(page.getByText('10:00 AM - 10:00 PM, Sun - Sat')).toBeVisible()
  await expectAccessible(page)
  await chooseTwoHours(page)
  for (const text of [format(saturday, 'EEE PP'), '5:00 PM - 7:00 PM'])
    await expect(page.getByText(text).last()).toBeVisible()
  // The double click in `chooseTwoHours` may reach the submit button with its second click, and
  // that must not book anything.
  expect(getBooked(platform)).toEqual([])
  await button(page, 'Submit Reservation').tap()
  await expect(page.getByText('Rooftop Grill reserved')).toBeVisible()
  // This reads the platform once, without retrying, so the message of success has to be awaited
  // before it.
  expect(getBooked(platform)).toEqual([at(17)])

  await button(page, /^Rooftop Grill.*5:00 PM - 7:00 PM/).press('Enter')
  await expectAccessible(page)
  await button(page, 'Modify').tap()
  const save = button(page, 'Save Reservation')
  await expect(page.getByRole('radio', { name: '5:00 PM - 7:00 PM' })).toBeChecked()
  // Saving stays closed as long as the chosen time is the one already reserved.
  await expect(save).toBeDisabled()
  await page.getByRole('radio', { name: '6:00 PM - 8:00 PM' }).tap()
  await expectAccessible(page)
  await save.tap()
  await expect(page.getByText('Reservation updated')).toBeVisible()
  await expect(page.getByText('6:00 PM - 8:00 PM', { exact: true })).toBeVisible()
  // The one entry now starts at 18 and none is left at 17: the reservation was moved, not booked a
  // second time.
  expect(getBooked(platform)).toEqual([at(18)])

  await button(page, 'Cancel Reservation').tap()
  // The page behind the dialog has a button of the same name, so the search is limited to the
  // dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Cancel Reservation' }).tap()
  await expect(page.getByText('Reservation canceled')).toBeVisible()
  // The one that remains was there before the test; `getBooked` leaves it out because it isn't on
  // that Saturday.
  await expect(page.getByRole('radio', { name: 'Reservations (1)' })).toBeChecked()
  // The keyboard goes on from the place of the reservation.
  await expect(button(page, /^Rooftop Grill/)).toBeFocused()
  expect(getBooked(platform)).toEqual([])
})

test('the wheels opened by the keyboard stand at the length that the field names', async ({ page }) => {
  await openAmenities(page)
  await button(page, 'View Rooftop Grill').tap()
  await button(page, 'Reserve').tap()
  await button(page, /^Time Duration/).press('Enter')
  await expect(page.getByText('1 hour', { exact: true }).last()).toBeVisible()
  const getTop = async (wheel: string, name: string) =>
    (await page.getByRole('menu', { name: wheel }).getByRole('menuitem', { name }).boundingBox())?.y
  // Equal heights mean that 1 hour and 00 minutes stand in the same row of their wheels. It is
  // polled because the wheels may still be moving when they appear.
  await expect.poll(async () => (await getTop('HR', '1')) === (await getTop('MIN', '00'))).toBe(true)
})

test('leaving half-way asks first', async ({ page }) => {
  await openAmenities(page)
  await chooseTwoHours(page)
  // The first step back leads from the last look to the form, the second tries to leave the form
  // and brings up the question. After "Cancel" the form is still open, so one more step back is
  // enough to be asked again.
  await page.goBack()
  await page.goBack()
  await button(page, 'Cancel').tap()
  await expect(page.getByRole('radio', { name: '5:00 PM - 7:00 PM' })).toBeChecked()
  await page.goBack()
  await button(page, 'Discard').tap()
  await expect(button(page, 'Reserve')).toBeVisible()
})

test('who goes back while the reservation is still being sent stays there, and hears of it', async ({
  page,
  platform,
}) => {
  await openAmenities(page)
  await chooseTwoHours(page)
  // The delay leaves time to go back before the reply arrives. The form must then still show the
  // choice, and close only once the success is known.
  platform.addFault({ on: `POST ${RESERVATIONS}`, delay: 1500, times: 1 })
  await button(page, 'Submit Reservation').tap()
  await expect(button(page, 'Submit Reservation')).toBeDisabled()
  await page.goBack()
  await expect(page.getByRole('radio', { name: '5:00 PM - 7:00 PM' })).toBeChecked()
  await expect(page.getByText('Rooftop Grill reserved')).toBeVisible()
  await expect(page.getByRole('radio', { name: '5:00 PM - 7:00 PM' })).toHaveCount(0)
  expect(getBooked(platform)).toEqual([at(17)])
})

test.describe('a reply that is none', () => {
  // Covers the error statuses set as faults below, and the network errors that the browser reports
  // for cut or missing connections.
  test.use({ expectedErrors: [/status of (404|409|429|500)|ERR_/] })

  test('a time that somebody else has taken says so, and what is left is offered', async ({ page, platform }) => {
    await openAmenities(page)
    await chooseTwoHours(page)
    // Another home takes 6 to 7 PM after the page has already offered 5 to 7. That overlaps the
    // choice, while 4 to 6 ends just as the other begins and so remains on offer. `getBooked`
    // looks at the resident's own home only and stays empty.
    const other = platform.world.units.find(({ id }) => id !== units.everything)
    const [sample] = homeOf(platform).reservations
    if (sample) other?.reservations.push({ ...sample, id: 'taken', start_date_time: at(18), end_date_time: at(19) })
    await button(page, 'Submit Reservation').tap()
    await expect(page.getByText('Time no longer available')).toBeVisible()
    await expect(page.getByRole('radio', { name: '4:00 PM - 6:00 PM' })).toBeVisible()
    await expect(page.getByRole('radio', { name: '5:00 PM - 7:00 PM' })).toHaveCount(0)
    await expect(button(page, 'Continue')).toBeDisabled()
    expect(getBooked(platform)).toEqual([])
  })

  test('an error leaves what was chosen, and a lost reply books nothing twice', async ({ page, platform }) => {
    await openAmenities(page)
    await chooseTwoHours(page)
    platform.addFault({ on: `POST ${RESERVATIONS}`, status: 500, times: 1 })
    await button(page, 'Submit Reservation').tap()
    await dismiss(page, 'Error submitting form')
    // Here the platform books but its answer never arrives. The page has to find out that the
    // reservation exists; sending it again blindly could leave two entries at 17.
    platform.addFault({ on: `POST ${RESERVATIONS}`, cutOff: true, times: 1 })
    await button(page, 'Submit Reservation').tap()
    await expect(page.getByText('Rooftop Grill reserved')).toBeVisible()
    await expect(page.getByRole('radio', { name: 'Reservations (2)' })).toBeChecked()
    expect(getBooked(platform)).toEqual([at(17)])
  })

  test('what is reserved while the line is gone is reserved, once', async ({ page, platform }) => {
    await openAmenities(page)
    await chooseTwoHours(page)
    await loseLine(page, 'POST', '/reservations')
    await button(page, 'Submit Reservation').tap()
    await expect(page.getByText('Rooftop Grill reserved')).toBeVisible()
    expect(platform.received({ on: `POST ${RESERVATIONS}` })).toHaveLength(1)
  })

  test('a reservation of which nobody can tell is called so, and found by the next press', async ({
    page,
    platform,
  }) => {
    await openAmenities(page)
    await chooseTwoHours(page)
    platform.addFault({ on: `POST ${RESERVATIONS}`, cutOff: true, times: 1 })
    // With the reply to the POST cut off and the list silent, the page has no way to learn the
    // outcome. This fault has no `times`, so it lasts until `clearFaults`.
    platform.addFault({ on: `GET ${RESERVATIONS}`, noReply: true })
    await button(page, 'Submit Reservation').tap()
    // The page first has to give up waiting for the silent list, hence the longer timeout.
    await expect(page.getByText(/^We couldn't tell whether this was done/)).toBeVisible({ timeout: 20_000 })
    platform.clearFaults()
    await button(page, 'Submit Reservation').tap()
    await expect(page.getByText('Rooftop Grill reserved')).toBeVisible()
    // Still one POST after two presses: the second press found the reservation by reading instead
    // of sending it anew.
    expect(platform.received({ on: `POST ${RESERVATIONS}` })).toHaveLength(1)
  })

  test('a change or a cancellation that fails says so, and the reservation stays as it was', async ({
    page,
    platform,
  }) => {
    // A deep copy, since comparing the live list with itself would succeed whatever had happened
    // to it.
    const before = structuredClone(homeOf(platform).reservations)
    await openAmenities(page)
    await page.getByRole('radio', { name: /^Reservations/ }).tap()
    await button(page, /^Rooftop Grill/).tap()
    // The single reservation can't be read either, so the page can't check what became of the
    // cancellation.
    for (const on of [`DELETE ${RESERVATIONS}/*`, `GET ${RESERVATIONS}/*`]) platform.addFault({ on, status: 500 })
    await button(page, 'Cancel Reservation').tap()
    await page.getByRole('dialog').getByRole('button', { name: 'Cancel Reservation' }).tap()
    await dismiss(page, 'Error submitting form')
    platform.clearFaults()

    await button(page, 'Modify').tap()
    const other = page.getByRole('radio', { name: '4:00 PM - 6:00 PM' })
    await other.tap()
    platform.addFault({ on: `PATCH ${RESERVATIONS}/*`, status: 409, times: 1 })
    await button(page, 'Save Reservation').tap()
    await expect(page.getByText('Time no longer available')).toBeVisible()
    // After the refusal the choice is kept, unlike for a new reservation, where the taken time
    // drops out of the list. Going back therefore asks whether to discard it.
    await expect(other).toBeChecked()
    await page.goBack()
    await button(page, 'Discard').tap()
    await expect(page.getByText('6:00 PM - 8:00 PM', { exact: true })).toBeVisible()
    expect(homeOf(platform).reservations).toEqual(before)
  })

  test('a reservation that somebody else has moved shows as it is now, and is not moved back by another press', async ({
    page,
    platform,
  }) => {
    const [reservation] = homeOf(platform).reservations
    if (!reservation) throw new Error('Nothing is reserved')
    await openAmenities(page)
    await page.getByRole('radio', { name: 'Reservations (1)' }).tap()
    await button(page, /^Rooftop Grill/).tap()
    await button(page, 'Modify').tap()
    await page.getByRole('radio', { name: '4:00 PM - 6:00 PM' }).tap()
    const earlier = (time: string) => new Date(Date.parse(time) - 4 * 3_600_000).toISOString()
    const { start_date_time, end_date_time } = reservation
    // Four hours earlier turns 6 to 8 PM into 2 to 4 PM, a time the open form hasn't seen, and the
    // press below asks for 4 to 6.
    const moved = { start_date_time: earlier(start_date_time), end_date_time: earlier(end_date_time), rev: 7 }
    Object.assign(reservation, moved)
    await button(page, 'Save Reservation').tap()
    await dismiss(page, /^This reservation has been changed/)
    await expect(page.getByRole('radio', { name: '2:00 PM - 4:00 PM' })).toBeChecked()
    // The form has taken over the new time as its starting point, so there is nothing to save
    // until another time is chosen.
    await expect(button(page, 'Save Reservation')).toBeDisabled()
    expect(reservation).toMatchObject(moved)
  })

  test('a reservation that the desk has cancelled is neither shown nor moved any more', async ({ page, platform }) => {
    const home = homeOf(platform)
    const before = home.reservations
    await openAmenities(page)
    await page.getByRole('radio', { name: 'Reservations (1)' }).tap()
    await button(page, /^Rooftop Grill/).tap()
    await button(page, 'Modify').tap()
    await page.getByRole('radio', { name: '4:00 PM - 6:00 PM' }).tap()
    // A new empty array is put in place rather than the old one being emptied, so `before` keeps
    // its entries and can be restored for the next two rounds. The first round notices the loss on
    // saving, the second on opening the reservation from the list, and the third without any
    // press.
    home.reservations = []
    await button(page, 'Save Reservation').tap()
    await dismiss(page, 'This reservation no longer exists')
    await expect(page.getByRole('radio', { name: 'Reservations (0)' })).toBeVisible()

    home.reservations = before
    // Makes the page read the restored reservation afresh instead of going on from a state in
    // which it was gone.
    await page.reload()
    await button(page, 'Community, tab').tap()
    await page.getByRole('tab', { name: 'Amenities' }).tap()
    await page.getByRole('radio', { name: 'Reservations (1)' }).tap()
    await expect(button(page, /^Rooftop Grill/)).toBeVisible()
    home.reservations = []
    await button(page, /^Rooftop Grill/).tap()
    await dismiss(page, 'This reservation no longer exists')
    await expect(page.getByRole('radio', { name: 'Reservations (0)' })).toBeChecked()

    home.reservations = before
    await page.reload()
    await button(page, 'Community, tab').tap()
    await page.getByRole('tab', { name: 'Amenities' }).tap()
    await page.getByRole('radio', { name: 'Reservations (1)' }).tap()
    await button(page, /^Rooftop Grill/).tap()
    await button(page, 'Modify').tap()
    await expect(page.getByRole('radio', { name: '6:00 PM - 8:00 PM' })).toBeChecked()
    await page.getByRole('radio', { name: '4:00 PM - 6:00 PM' }).tap()
    home.reservations = []
    // Without a tap: what has just been read is read again some seconds later.
    await expect(page.getByText('This reservation no longer exists').last()).toBeVisible({ timeout: 15_000 })
    await expect(page.getByRole('radio', { name: 'Reservations (0)' })).toBeVisible()
  })

  test('what cannot be read is offered again, and a form without its times closes', async ({ page, platform }) => {
    await openAmenities(page)
    // No `times` here, so repeated attempts fail too and the form has to give up and lead back to
    // the amenity.
    platform.addFault({ on: 'GET /v3/units/*/amenities/*/availability', status: 429 })
    await button(page, 'View Rooftop Grill').tap()
    await button(page, 'Reserve').tap()
    await expect(page.getByText('An error occurred')).toBeVisible()
    await expect(button(page, 'Reserve')).toBeVisible()

    platform.addFault({ on: `GET ${RESERVATIONS}`, status: 429 })
    await page.reload()
    await button(page, 'Community, tab').tap()
    await page.getByRole('tab', { name: 'Amenities' }).tap()
    await page.getByRole('radio', { name: /^Reservations/ }).tap()
    const tryAgain = button(page, 'Try again')
    await expect(tryAgain).toBeVisible()
    // A list that couldn't be read must not be passed off as an empty one.
    await expect(page.getByText(/any reservations at this time/)).toHaveCount(0)
    platform.clearFaults()
    await tryAgain.tap()
    await expect(button(page, /^Rooftop Grill/)).toBeVisible()

    // What is reserved is no longer on the list, and can't be read by itself.
    platform.addFault({ on: 'GET /v3/units/*/amenities', change: { 'records.0.id': 'amenity-new' } })
    // With neither the list nor the single reading giving the amenity, its name is unknown. The
    // entry is then called "Reservation" and must still open and offer cancelling.
    platform.addFault({ on: 'GET /v3/units/*/amenities/amenity-rooftop', status: 429 })
    await page.reload()
    await button(page, 'Community, tab').tap()
    await page.getByRole('tab', { name: 'Amenities' }).tap()
    await page.getByRole('radio', { name: 'Reservations (1)' }).tap()
    await button(page, /^Reservation /).tap()
    await expect(button(page, 'Cancel Reservation')).toBeVisible()
  })

  test('a form that loses the network before it has read the free times says so, and comes with the network', async ({
    page,
    context,
    platform,
  }) => {
    await openAmenities(page)
    await button(page, 'View Rooftop Grill').tap()
    platform.addFault({ on: 'GET /v3/units/*/amenities/*/availability', status: 500 })
    await button(page, 'Reserve').tap()
    // Waits until the form has taken the place of the amenity, so that the network is lost while
    // the form is open and still without times.
    await expect(button(page, 'Reserve')).toBeHidden()
    await context.setOffline(true)
    await expect(page.getByText('Not available while offline')).toBeVisible()
    // The fault goes before the network returns; otherwise the reading that follows the
    // reconnection would fail again.
    platform.clearFaults()
    await context.setOffline(false)
    await expect(button(page, /^Select Date/)).toBeVisible()
  })

  test('without a network a tap says why nothing happens', async ({ page, context, platform }) => {
    await openAmenities(page)
    await chooseTwoHours(page)
    await context.setOffline(true)
    await button(page, 'Submit Reservation').tap()
    // Either message will do, depending on whether the page notices the missing network before or
    // after trying to send.
    await dismiss(page, /Error submitting form|Not available while offline/)
    await context.setOffline(false)
    await button(page, 'Submit Reservation').tap()
    await expect(page.getByText('Rooftop Grill reserved')).toBeVisible()
    expect(getBooked(platform)).toEqual([at(17)])
  })
})

test('the reminder leads to the reservation, whose code shows when it is asked for', async ({ page, platform }) => {
  const [reservation] = homeOf(platform).reservations
  if (!reservation) throw new Error('Nothing is reserved')
  const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString()
  // Starting in 20 minutes and ending in 80 makes it an hour that is still ahead. It is set before
  // signing in, so the app reads it this way from the start.
  Object.assign(reservation, { start_date_time: inMinutes(20), end_date_time: inMinutes(80) })
  platform.addNotification({
    resident_id: residents.ben.id,
    unit_id: units.everything,
    event_type: 'amenity_reservation_upcoming',
    title: 'The grill is yours soon',
    custom_data: { reservation_id: reservation.id },
  })
  await openSignedIn(page, residents.ben)
  await button(page, /^Notifications/).tap()
  await button(page, /The grill is yours soon.*Unread/).tap()

  const code = reservation.access_codes[0]?.code ?? ''
  await button(page, 'Access, Code hidden').press('Enter')
  await expect(page.getByText(code)).toBeVisible()
  // The characters are spaced in the accessible name, so that "1234" is read out as "1 2 3 4" and
  // not as one number.
  await expect(button(page, `Access, ${[...code].join(' ')}`)).toBeVisible()
  await button(page, 'Go back').last().tap()
  // Opening the notification has also marked it as read.
  await expect(button(page, /The grill is yours soon/)).not.toHaveAccessibleName(/Unread/)
})

test('whoever comes back to the app finds of a reservation that has ended meanwhile only that it was', async ({
  page,
  platform,
}) => {
  const [reservation] = homeOf(platform).reservations
  const inMinutes = (minutes: number) => new Date(Date.now() + minutes * 60_000).toISOString()
  Object.assign(reservation ?? {}, { start_date_time: inMinutes(2), end_date_time: inMinutes(4) })
  // Installed before the app is loaded, so that its timers and its idea of now run on the clock
  // that is moved below.
  await page.clock.install()
  await openAmenities(page)
  await page.getByRole('radio', { name: /^Reservations/ }).tap()
  await button(page, /^Rooftop Grill/).tap()
  await expect(button(page, 'Access, Code hidden')).toBeVisible()
  await expect(button(page, 'Cancel Reservation')).toBeVisible()

  await turn(page, 'hidden')
  // The reservation ends four minutes after the start of the test, so four and a half put the page
  // past its end. Only the clock of the page is moved, which means the page must notice the end by
  // itself.
  await page.clock.fastForward(4.5 * 60_000)
  await turn(page, 'visible')
  await expect(button(page, 'Access, Code hidden')).toHaveCount(0)
  await expect(button(page, 'Cancel Reservation')).toHaveCount(0)
  await expect(page.getByText('Date Submitted')).toBeVisible()
})

test('what is over stands in the history, without what can no longer be done', async ({ page }) => {
  await openAmenities(page)
  await page.getByRole('radio', { name: /^Reservations/ }).tap()
  await page.getByRole('link', { name: 'History (2)' }).tap()
  const past = button(page, /^Rooftop Grill.*Past Reservation/)
  await expect(past).toHaveCount(2)
  await expectAccessible(page)
  await past.first().tap()
  await expect(page.getByText('Date Submitted')).toBeVisible()
  await expect(button(page, 'Modify')).toHaveCount(0)
  await expect(shownText(page, 'Access')).toHaveCount(0)
  // The details are checked again on a small screen, where there is less room for the same
  // content.
  await page.setViewportSize({ width: 360, height: 480 })
  await expectAccessible(page)
})

test('photos are turned by the keyboard, also over the whole screen', async ({ page }) => {
  await openAmenities(page)
  await button(page, 'View Rooftop Grill').tap()
  await button(page, 'Photo 1 of 3').focus()
  // Focus alone turns the photos: moving from the first to the second must also move the counter
  // to 2/3.
  await page.keyboard.press('Tab')
  await expect(page.getByText('2/3')).toBeVisible()
  // Polled, because the photo may still be sliding into place when the focus reaches it.
  await expect.poll(() => hasWholeRing(page)).toBe(true)
  await page.keyboard.press('Enter')
  const viewer = page.getByRole('dialog', { name: 'Photos' })
  await expect(viewer.getByRole('img', { name: 'Photo 2 of 3' }).first()).toBeInViewport({ ratio: 0.9 })
  await expectAccessible(page)
  await viewer.getByRole('group', { name: 'Photos' }).focus()
  await page.keyboard.press('ArrowRight')
  await expect(viewer.getByText('3/3')).toBeVisible()
  await page.keyboard.press('Escape')
  // The viewer was left at the third photo, and the page beneath must have followed; at least 90%
  // of that photo has to be in view.
  await expect(button(page, 'Photo 3 of 3')).toBeInViewport({ ratio: 0.9 })
})
