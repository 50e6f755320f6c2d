/*
 * Drives the service request screens as the resident Ben, from the empty form to a request that is
 * closed, rated and reopened. The page is steered by accessible names, and what it shows is often
 * compared with the records that the local platform keeps. The platform also plays the staff and
 * the second phone: a test changes its data or adds a fault, and then raises a notification or
 * leaves the page to find out. A fault has to be in place before the step that is to meet it.
 */
import { TZDate } from '@date-fns/tz'
import type { Page } from '@playwright/test'
import { format, nextWednesday } from 'date-fns'
import { residents, units, type Platform } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { button, shownText } from './find'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

const unitId = units.everything
/**
 * One pattern serves both to put faults on the creating call and to count the calls that arrived.
 */
const CREATE = 'POST /v2/units/*/service-requests'
const submitButton = (page: Page) => button(page, 'Submit new service request')
const description = (page: Page) => page.getByRole('textbox', { name: /^Description/ })
/**
 * A string matches any part of the button's text, whatever its case, so one phrase is enough to
 * find a request. A tap fails if several buttons match, which is why a loose pattern such as
 * /Submitted/ is narrowed with first().
 */
const card = (page: Page, text: string | RegExp) => page.getByRole('button').filter({ hasText: text })

/**
 * The last line waits for a request that Ben has from the start, so a test goes on only once the
 * list has been loaded.
 */
async function openRequests(page: Page) {
  await openSignedIn(page, residents.ben)
  await page.getByRole('button', { name: 'Community, tab' }).tap()
  await page.getByRole('tab', { name: 'Service Requests' }).tap()
  await expect(card(page, 'The kitchen faucet drips')).toBeVisible()
}

/**
 * The choice is compared exactly, since a name given as a string would otherwise also match longer
 * names that contain it.
 */
async function choose(page: Page, field: RegExp, choice: string) {
  await page.getByRole('button', { name: field }).tap()
  await page.getByRole('radio', { name: choice, exact: true }).tap()
}

/** A form that could be sent as it stands. */
async function fillIn(page: Page, text: string) {
  // Subcategory, day and photo stay unset; a test that needs one chooses it after this call.
  await button(page, 'Create Service Request').tap()
  await choose(page, /^Service Category/, 'Plumbing')
  await description(page).fill(text)
}

/** The first day that the calendar offers, which a tap on the field's picture opens, too. */
async function chooseDay(page: Page) {
  // The position counts from the button's upper left corner. Without it the tap would land in the
  // middle, on the text and not on the picture.
  await page.getByRole('button', { name: /^Date/ }).tap({ position: { x: 28, y: 28 } })
  // Days that can't be chosen are disabled cells, which the filter skips. Which day is found
  // depends on the clock, so no test should expect a certain date from it.
  await page.getByRole('gridcell', { disabled: false }).first().tap()
}

/**
 * Raises inside the page the event that a push would bring. It carries only ids and a type, so the
 * platform's data has to be changed first. The optional calls do nothing where the page has no
 * window.phone, and then only the expectation after the call fails.
 */
const notify = (page: Page, event_type: string, service_request_id: string) =>
  page.evaluate((notification) => window.phone?.raise?.('push.notification', notification), {
    unit_id: String(unitId),
    resident_notification_id: '1',
    event_type,
    service_request_id,
  })

// Refusals, server errors and broken connections are provoked on purpose here. The pattern fits,
// for example, "status of 422", "status code 500" and names that begin with ERR_.
test.use({ expectedErrors: [/status (of|code) [45]|ERR_/] })

/**
 * Tests below change what this returns, so they count on getting the platform's own array and
 * records, not copies. Only for an unknown unit is the array a new, empty one.
 */
const requestsOf = (platform: Platform) => platform.world.units.find(({ id }) => id === unitId)?.serviceRequests ?? []
/**
 * Returns all matches and not just the first, so that a list of one also proves that nothing was
 * filed twice.
 */
const filed = (platform: Platform, text: string) =>
  requestsOf(platform).filter(({ objective_text }) => objective_text === text)

test('a dripping faucet is reported with a photo and a day, talked about, mended and rated', async ({
  page,
  platform,
}) => {
  await openRequests(page)
  await expectAccessible(page)
  await button(page, 'Create Service Request').tap()
  // From the end of the form, what is wrong at its beginning is out of sight.
  await page.getByText('Add Photo').scrollIntoViewIfNeeded()
  // The key press puts the focus on the button. The next lines check that the page scrolls up to
  // the first mistake while the focus stays where it was.
  await submitButton(page).press('Enter')
  await expect(page.getByText('Service Category is a required field')).toBeInViewport()
  await expect(submitButton(page)).toBeFocused()
  await expect(page.getByText('Description is a required field')).toBeVisible()

  await choose(page, /^Service Category/, 'Plumbing')
  // The subcategory comes after its category: Faucet belongs to Plumbing, as the stored id
  // plumbing-faucet shows further down.
  await choose(page, /^Service Subcategory/, 'Faucet')
  await description(page).fill('The tub drips.')
  await chooseDay(page)
  // Choosing a day also sets a time slot without another tap. The pattern leaves open which one,
  // as long as its name begins with A.
  await expect(page.getByRole('button', { name: /^Time Slot, A/ })).toBeVisible()
  await button(page, 'Add Photo').tap()
  // The wait has to begin before the tap that opens the chooser, or the event could be missed.
  // Awaiting it on this line would block that tap for ever.
  const chooser = page.waitForEvent('filechooser')
  await button(page, 'Choose from library').tap()
  // A corner of the page itself serves as a real PNG, so the test needs no picture file.
  const buffer = await page.screenshot({ clip: { x: 0, y: 0, width: 50, height: 50 } })
  await (await chooser).setFiles({ name: 'drip.png', mimeType: 'image/png', buffer })
  await expect(button(page, 'Replace photo')).toBeVisible()
  await expectAccessible(page)
  await submitButton(page).tap()

  await expect(page.getByText('Service Request created')).toBeVisible()
  await expect(card(page, /Submitted/).first()).toContainText('The tub drips.')
  // The record is kept for the rest of the test: the cleared day and the rating are later read
  // from this same object.
  const [request] = filed(platform, 'The tub drips.')
  expect(request).toMatchObject({ subcategory_id: 'plumbing-faucet', objective_media: [{}] })
  expect(request?.appt_pref_loc_date).toBeTruthy()
  // The fallback only satisfies the type. Without a record, toMatchObject above would already have
  // failed.
  const id = request?.service_request_id ?? ''

  await card(page, 'The tub drips.').tap()
  await expect(page.getByRole('button', { name: 'Photo' })).toBeVisible()
  await expectAccessible(page)
  await page.getByRole('button', { name: /^Appointment Preference/ }).tap()
  await page.getByRole('button', { name: 'clear' }).tap()
  await page.keyboard.press('Escape')
  await button(page, 'Update Service Request Preference').tap()
  await expect(page.getByText('No Preference')).toBeVisible()
  expect(request?.appt_pref_loc_date).toBeNull()

  await page.getByRole('textbox', { name: 'Add Comment' }).fill('When do you come?')
  await button(page, 'Submit').press('Enter')
  await expect(page.getByRole('textbox', { name: 'Add Comment' })).toBeEmpty()
  await expect(page.getByRole('textbox', { name: 'Add Comment' })).toBeFocused()
  await expect(page.getByRole('status').filter({ hasText: 'Comments' })).toHaveText(/\d$/)
  // The answer is stored before the notification goes out, so the page finds it when it looks.
  platform.answerServiceRequest({ id, text: 'Within the hour.' })
  await notify(page, 'service-request-note-create', id)
  await expect(page.getByText('Within the hour.')).toBeVisible()
  // Whoever reads the answer on the open page isn't told of it again.
  const latest = () => platform.world.notifications.find(({ resident_id }) => resident_id === residents.ben.id)
  // The function searches anew at each poll, as read_at may be set a little after the text
  // appears. It takes Ben's first entry and so counts on the newest notification standing first.
  await expect.poll(() => latest()?.read_at).toBeTruthy()
  await button(page, 'Go back').tap()

  platform.closeServiceRequest({ id })
  await notify(page, 'service-request-complete', id)
  await expect(page.getByText('Your issue has been closed')).toBeVisible()
  // The second choice must replace the first. Without exact, "Great" would match "Not Great" as
  // well.
  await page.getByRole('radio', { name: 'Not Great' }).tap()
  await page.getByRole('radio', { name: 'Great', exact: true }).tap()
  await expectAccessible(page)
  await button(page, 'Submit').tap()
  await expect(page.getByText('Service Request feedback submitted')).toBeVisible()
  // Nobody tapped this filter: after the rating the list turns to the closed requests by itself,
  // and after reopening it turns back to the open ones.
  await expect(page.getByRole('radio', { name: 'Closed requests' })).toBeChecked()
  await expect(card(page, 'The tub drips.').getByRole('img', { name: 'Great' })).toBeVisible()
  // "Great" is stored as 10, and a rating sent without words has '--' as its comment.
  expect(request).toMatchObject({ rating: { rating: 10, comment: '--' } })

  await card(page, 'The tub drips.').tap()
  await button(page, 'Reopen Service Request').tap()
  await expect(page.getByRole('radio', { name: 'Open requests' })).toBeChecked()
  await expect(card(page, 'The tub drips.')).toBeVisible()

  // Closed again while its page is open: that has been read there, too.
  await card(page, 'The tub drips.').tap()
  await expect(page.getByRole('textbox', { name: 'Add Comment' })).toBeVisible()
  platform.closeServiceRequest({ id })
  await notify(page, 'service-request-complete', id)
  await expect.poll(() => latest()?.read_at).toBeTruthy()
})

test('a list of choices opened by the keyboard begins at the chosen one', async ({ page }) => {
  await openRequests(page)
  await fillIn(page, 'The tub drips.')
  // The list that fillIn opened by tapping has to be gone, so that the Enter below is what opens
  // it this time.
  await expect(page.getByRole('dialog')).toHaveCount(0)
  await page.getByRole('button', { name: /^Service Category/ }).press('Enter')
  await expect(page.getByRole('radio', { name: 'Plumbing' })).toBeFocused()
})

test('in a low window an explanation can be read to its end', async ({ page }) => {
  await openRequests(page)
  await button(page, 'Create Service Request').tap()
  await button(page, 'More about service request types').tap()
  await page.setViewportSize({ width: 277, height: 320 })
  // The wheel acts on whatever lies under the pointer, so the pointer has to be over the
  // explanation first.
  await page.getByText('Maintenance request', { exact: true }).hover()
  await page.mouse.wheel(0, 600)
  // With a ratio of 1 the whole text must be in view; by default a small part of it would do.
  await expect(page.getByText(/noise complaints/)).toBeInViewport({ ratio: 1 })
})

test('an urgent request asks first, and is filed once, as the answer says', async ({ page, platform }) => {
  // The unit gets the feature before the app loads it, so the form has the checkbox from the
  // start.
  platform.setUnit({ id: unitId, features: { urgent_request: true } })
  await openRequests(page)
  await fillIn(page, 'Water on the floor')
  await choose(page, /^Service Subcategory/, 'Leak')
  await page.getByRole('checkbox', { name: 'Urgent Request' }).tap()
  await submitButton(page).tap()
  await expect(page.getByText('We come at any hour.')).toBeVisible()
  await expect(button(page, 'Confirm')).toBeDisabled()
  await expectAccessible(page)

  // Only the first try is refused. It leads back to the form, where the text must still stand.
  platform.addFault({ on: CREATE, status: 422, times: 1 })
  await page.getByRole('radio', { name: 'Yes' }).tap()
  await button(page, 'Confirm').tap()
  await expect(page.getByText('Error creating Service Request')).toBeVisible()
  await expect(description(page)).toHaveValue('Water on the floor')

  // Back in the form before the answer, the resident can't file it again.
  await submitButton(page).press('Enter')
  // The arrow leads from No to the other answer and Space chooses it, as is_emergency in the filed
  // record confirms.
  await page.getByRole('radio', { name: 'No' }).press('ArrowRight')
  await page.keyboard.press('Space')
  // Three seconds leave time for the second click of the double click and for the way back to the
  // form while the first call is still open.
  platform.addFault({ on: CREATE, delay: 3000, times: 1 })
  await button(page, 'Confirm').dblclick()
  // The old message has to go when the new try begins. As 1500 ms is less than the delay of 3000,
  // the answer can't be what removes it.
  await expect(page.getByText('Error creating Service Request')).toBeHidden({ timeout: 1500 })
  await page.getByRole('button', { name: /back/i }).last().tap()
  await expect(submitButton(page)).toBeDisabled()
  await expect(card(page, 'Water on the floor')).toBeVisible()
  await expect(submitButton(page)).toHaveCount(0)
  // An array has to match in length too, so a second record from the double click would fail here.
  expect(filed(platform, 'Water on the floor')).toMatchObject([{ is_emergency: true }])
})

test('a lost reply files nothing twice; a refusal keeps what was typed, and leaving it asks', async ({
  page,
  platform,
}) => {
  await openRequests(page)
  await fillIn(page, 'The door squeaks')
  platform.addFault({ on: CREATE, status: 422, times: 1 })
  await submitButton(page).tap()
  await expect(page.getByText('Error creating Service Request')).toBeVisible()
  await button(page, 'Go back').tap()
  await expect(page.getByText(/haven't finished creating/)).toBeVisible()
  // "No" stays in the form. The next submit types nothing again, so it also shows that the text
  // was kept.
  await button(page, 'No').tap()

  // Neither the reply nor the list comes: only the next try can tell.
  platform.addFault({ on: CREATE, cutOff: true, times: 1 })
  // Without a number of times this fault lasts until clearFaults, while the one on the creating
  // call is used up after one try.
  platform.addFault({ on: 'GET /v2/units/*/service-requests', noReply: true })
  await submitButton(page).tap()
  // The page spends some time trying to find out what became of the request before it says this,
  // hence the long timeout.
  await expect(page.getByText(/^We couldn't tell whether this was done/)).toBeVisible({ timeout: 20_000 })
  platform.clearFaults()
  // The same form is sent again. One card and one record afterwards show that the repeated try
  // added no second request.
  await submitButton(page).tap()
  await expect(page.getByText('Service Request created')).toBeVisible()
  await expect(card(page, 'The door squeaks')).toHaveCount(1)
  expect(filed(platform, 'The door squeaks')).toHaveLength(1)
})

test('a photo that is still being made small when the form is submitted goes along', async ({ page, platform }) => {
  await openRequests(page)
  await fillIn(page, 'A crack in the wall')
  await button(page, 'Add Photo').tap()
  const chooser = page.waitForEvent('filechooser')
  await button(page, 'Choose from library').tap()
  // A picture of the whole screen in device pixels takes longer to make small than the 50 by 50
  // piece in the first test.
  const buffer = await page.screenshot({ scale: 'device' })
  await (await chooser).setFiles({ name: 'crack.png', mimeType: 'image/png', buffer })
  // Waiting for "Replace photo" first, as the first test does, would miss the case that is meant
  // here.
  await submitButton(page).tap()
  await expect(card(page, 'A crack in the wall')).toBeVisible()
  expect(filed(platform, 'A crack in the wall')).toMatchObject([{ objective_media: [{}] }])
})

test('nobody has to wait for the days of a visit to report a leak', async ({ page, platform }) => {
  // The fault stays for the whole test, so trying again doesn't bring the days either. The form
  // then leaves the field out and files the request with no date.
  platform.addFault({ on: 'GET *service-requests/new', status: 500 })
  await openRequests(page)
  await fillIn(page, 'Water on the floor')
  await expect(page.getByRole('button', { name: /^Date/ })).toHaveCount(0)
  await submitButton(page).tap()
  await expect(card(page, 'Water on the floor')).toBeVisible()
  expect(filed(platform, 'Water on the floor')).toMatchObject([{ appt_pref_loc_date: null }])
})

test('no late answer moves another screen', async ({ page, platform }) => {
  await openRequests(page)
  await fillIn(page, 'The door squeaks')
  // The delay is long enough to leave the form and open another request before the answer arrives.
  platform.addFault({ on: CREATE, delay: 2500, times: 1 })
  await submitButton(page).tap()
  await button(page, 'Go back').tap()
  // What is on its way may fail, and is then needed again.
  await button(page, 'Yes').tap()
  await card(page, 'The kitchen faucet drips').tap()
  await expect(page.getByText('Service Request created')).toBeVisible()
  // A wrong jump might come just after the message, so the test waits a moment before checking
  // that the opened request is still there.
  await page.waitForTimeout(500)
  await expect(page.getByText('Entry Preferences')).toBeVisible()
})

test('a preference that a second phone has changed is not put back unseen, and a request that has gone says so', async ({
  page,
  platform,
}) => {
  await openRequests(page)
  await card(page, 'The kitchen faucet drips').tap()
  await page.getByRole('button', { name: /^Appointment Preference/ }).tap()
  const day = page.getByRole('button', { name: /^Date/ })
  // The form must have the old preference before the record changes underneath it, or there would
  // be no conflict to test.
  await expect(day).toBeVisible()
  // Counted in the time zone of the home, this is one to seven days ahead: on a Wednesday it gives
  // that of the following week.
  const wednesday = nextWednesday(TZDate.tz('America/Chicago'))
  const changed = { appt_pref_loc_date: format(wednesday, 'yyyy-MM-dd'), appt_pref_timeframe: 'anytime' } as const
  const [request] = requestsOf(platform)
  Object.assign(request ?? {}, { ...changed, rev: '7' })
  const update = button(page, 'Update Service Request Preference')
  // Nothing was changed in this form, so saving it must leave the other phone's day alone.
  await update.tap()
  await expect(page.getByText('Entry Preferences')).toBeVisible()
  expect(request).toMatchObject(changed)

  // Chosen on both phones, the day is that of the later save.
  await page.getByRole('button', { name: /^Appointment Preference/ }).tap()
  await expect(day).toHaveAccessibleName(new RegExp(format(wednesday, 'MM/dd/yyyy')))
  await page.getByRole('button', { name: 'clear' }).tap()
  await page.keyboard.press('Escape')
  // This time both sides have changed something: the resident cleared the day, the other phone
  // moved the time. As text '11' sorts before '7', although the number is higher.
  Object.assign(request ?? {}, { appt_pref_timeframe: 'morning', rev: '11' })
  await update.tap()
  await expect(page.getByText('No Preference')).toBeVisible()
  expect(request).toMatchObject({ appt_pref_loc_date: null })

  await button(page, 'Go back').tap()
  // Empties the platform's list in place. The page still shows the list it loaded before, so the
  // card can be tapped once more.
  requestsOf(platform).length = 0
  await card(page, 'The kitchen faucet drips').tap()
  await page.getByRole('textbox', { name: 'Add Comment' }).fill('Bring a long ladder')
  // What has just been read is read again some seconds later.
  await expect(page.getByText('This no longer exists')).toBeVisible({ timeout: 15_000 })
  // The comment that was being typed must survive the message.
  await expect(page.getByText('Bring a long ladder')).toBeVisible()
  await button(page, 'Back').tap()
  await expect(page.getByText('No Service Requests Active')).toBeVisible()
})

test('a request that the staff close meanwhile takes no other day for a visit', async ({ page, platform }) => {
  await openRequests(page)
  await card(page, 'The kitchen faucet drips').tap()
  await page.getByRole('button', { name: /^Appointment Preference/ }).tap()
  await chooseDay(page)
  // No notification follows, so no push tells the page of the closing before it tries to save.
  platform.closeServiceRequest({ id: 'request-1042' })
  await button(page, 'Update Service Request Preference').tap()
  await expect(page.getByText(/^This request has been closed/)).toBeVisible()
  await button(page, 'Back').tap()
  await expect(page.getByText('CLOSED', { exact: true })).toBeVisible()
})

test('without a network a tap says why nothing happens, and a request can still be read', async ({ page, context }) => {
  await openRequests(page)
  await card(page, 'The kitchen faucet drips').tap()
  // The details are read once while there is a network, so that they can be shown again without
  // one.
  await expect(page.getByText('with a new seal')).toBeVisible()
  await button(page, 'Go back').tap()
  await context.setOffline(true)
  await expect(shownText(page, "You're offline")).toBeVisible({ timeout: 15_000 })
  await button(page, 'Create Service Request').tap()
  await expect(page.getByText('Not available while offline')).toBeVisible()
  await card(page, 'The kitchen faucet drips').tap()
  await expect(page.getByText('with a new seal')).toBeVisible()
})

test.describe('on a phone in Tokyo', () => {
  // In winter Tokyo is fifteen hours ahead of Chicago, so the phone and the home can have
  // different dates.
  test.use({ timezoneId: 'Asia/Tokyo' })

  test('the days are those of the home, and one that has passed meanwhile is refused', async ({ page, platform }) => {
    // A Monday, half past eleven in Chicago.
    const morning = new Date('2027-03-01T17:30:00Z')
    // On the phone it is already 02:30 on Tuesday, yet Monday, March 1st must still be offered, as
    // it is 11:30 on that day at the home. The clock is set before the page loads.
    await page.clock.install({ time: morning })
    await openRequests(page)
    await fillIn(page, 'The window sticks')
    await page.getByRole('button', { name: /^Date/ }).tap()
    await page.getByRole('gridcell', { name: 'Monday, March 1st, 2027' }).tap()
    await expect(page.getByRole('button', { name: 'Time Slot, Afternoon' })).toBeVisible()
    // 18:01 UTC is 12:01 in Chicago. With noon past, the Monday that was chosen in time can no
    // longer be had.
    await page.clock.setSystemTime(new Date('2027-03-01T18:01:00Z'))
    await submitButton(page).tap()
    await expect(page.getByText('The selected date is no longer available')).toBeVisible()
    // The page itself refuses the day: no creating call has reached the platform.
    expect(platform.received({ on: CREATE })).toEqual([])

    await page.getByRole('button', { name: /^Date/ }).tap()
    await expect(page.getByRole('gridcell', { name: 'Monday, March 1st, 2027' })).toBeDisabled()
    await page.getByRole('gridcell', { name: 'Tuesday, March 2nd, 2027' }).tap()

    // An answer that never comes holds nobody up for ever.
    platform.addFault({ on: CREATE, delay: 600_000, times: 1 })
    await submitButton(page).tap()
    // The clock may jump only after the call has arrived; otherwise the page's time limit might
    // not be running yet.
    await expect.poll(() => platform.received({ on: CREATE })).toHaveLength(1)
    // Only the page's clock jumps. The platform still holds its answer back, so after 61 seconds
    // the page has to give up by itself.
    await page.clock.fastForward(61_000)
    // It looks for a while whether the request has arrived all the same.
    await expect(page.getByText('Error creating Service Request')).toBeVisible({ timeout: 25_000 })
    // The delay was meant for one call, so this try is answered at once.
    await submitButton(page).tap()
    await expect(page.getByText('Service Request created')).toBeVisible()
    expect(filed(platform, 'The window sticks')).toMatchObject([{ appt_pref_loc_date: '2027-03-02' }])
  })
})

test('a screen reader says which request has been opened, also right after the start', async ({ page }) => {
  await openSignedIn(page, residents.ben)
  // The request is opened straight from the first screen, without a visit to the list. The focus
  // must then move to the main region, whose name is what a screen reader speaks.
  await page.getByRole('button', { name: /Faucet/ }).click()
  await expect(page.getByRole('main', { name: '#SR-1042' })).toBeFocused()
})
