/*
 * Tests how residents invite guests, change them and lose them, with the page in one time zone and
 * the home in another. `open` leads to the list of codes, and `invite` goes from there to a form
 * with the name filled in but no way to reach the guest yet. `guestsOf` gives the platform's own
 * list, which tests read to see what was really done and change to act as somebody else. Lost
 * replies, offline phases and notifications for another unit are placed between filling in and
 * saving, where a guest could be created twice or in the wrong home.
 */
import { TZDate } from '@date-fns/tz'
import type { Page } from '@playwright/test'
import { residents, units, type Platform } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { buttonWith as button, field } from './find'
import { expect, test } from './flow'
import { openNotification } from './openNotification'
import { openSignedIn } from './signIn'

// The flows provoke refused requests and lost replies.
test.use({
  expectedErrors: [/status of [45]|ERR_INTERNET_DISCONNECTED|ERR_EMPTY_RESPONSE|ERR_CONTENT_LENGTH_MISMATCH/],
  // Residents travel: their guests come by the clock at home, where it is still the day before.
  timezoneId: 'Asia/Tokyo',
})

/**
 * Serves both to add faults and to count requests, so it has to match creations alone: changes to
 * a guest are sent with PATCH.
 */
const creation = 'POST *resident-guest-access-codes'
const save = (page: Page) => button(page, /^Finish and Create/).click()

async function open(page: Page) {
  await openSignedIn(page, residents.ben)
  await button(page, 'Access, tab').click()
}

/**
 * Expects the list of codes to be open. A phone number or an email is still missing afterwards,
 * and tests add the one they need.
 */
async function invite(page: Page, kind: RegExp) {
  await button(page, 'Create Guest Access Code').click()
  await button(page, kind).click()
  await field(page, 'First Name').fill('Mia')
  await field(page, 'Last Name').fill('Novak')
}

/**
 * This is the platform's own array and no copy, so removing an element from it revokes that
 * guest's access. If the unit or the access is missing, the empty array belongs to nobody.
 */
const guestsOf = ({ world }: Platform) =>
  world.units.find(({ id }) => id === units.everything)?.access.get(residents.ben.id)?.guests ?? []

test('a guest is let in for good, once, whatever becomes of the replies', async ({ page, platform }) => {
  await open(page)
  await button(page, 'Create Guest Access Code').click()
  await expect(button(page, /^Permanent.*3 more guests/)).toBeVisible()
  await expectAccessible(page)
  await button(page, /^Permanent/).click()
  await save(page)
  await expect(page.getByText("Please enter the guest's first name")).toBeVisible()
  await expectAccessible(page)

  await field(page, 'First Name').fill('Mia')
  // Enter leads to the next field, so the surname is typed into whatever has the focus. After it
  // the focus must be on the phone number.
  await page.keyboard.press('Enter')
  await page.keyboard.type('Novak')
  await page.keyboard.press('Enter')
  await expect(field(page, 'Mobile Phone')).toBeFocused()
  await field(page, 'Email').fill('mia@example.com')
  // The page joins both descriptions with a space and leaves out the last full stop, which the
  // exact match below requires.
  const errors = [{ description: 'Mia is known already.' }, { description: 'Ask the office.' }]
  platform.addFault({ on: creation, status: 422, body: { errors }, times: 1 })
  await save(page)
  await expect(page.getByText('Mia is known already. Ask the office', { exact: true })).toBeVisible()
  // A refusal must not empty the form.
  await expect(field(page, 'Last Name')).toHaveValue('Novak')

  // The platform does as it is asked, and can't be asked afterwards either.
  platform.addFault({ on: creation, cutOff: true, times: 1 })
  // Without `times` this lasts until the faults are cleared, so the page can't look up whether the
  // guest exists and has to say that it doesn't know.
  platform.addFault({ on: 'GET *access', cutOff: true })
  await save(page)
  await expect(page.getByText(/^We couldn't tell whether this was done/)).toBeVisible({ timeout: 20_000 })
  platform.clearFaults()
  // The guest already exists as Mia. Saving under another first name must change that guest and
  // not create a second one.
  await field(page, 'First Name').fill('Maya')
  await save(page)
  await expect(button(page, /Maya Novak.*(Adding now|Available Until)/)).toBeVisible()
  expect(guestsOf(platform).map(({ last_name }) => last_name)).toContain('Novak')
  // The refused creation and the one with the lost reply. The last save found the guest and sent
  // no third.
  expect(platform.received({ on: creation })).toHaveLength(2)
})

test.describe('in a short window', () => {
  test.use({ viewport: { width: 390, height: 480 } })

  test("what is missing in a guest's form comes into view, and stays there when it is sent again", async ({ page }) => {
    await open(page)
    await button(page, 'Create Guest Access Code').click()
    await button(page, /^Recurring/).click()
    const saveAndSee = async (text: string) => {
      await save(page)
      // The form may be on its way to another place.
      await page.waitForTimeout(600)
      await expect(page.getByText(text)).toBeInViewport({ ratio: 1 })
    }
    await saveAndSee("Please enter the guest's first name")
    // The second attempt fails for the same reason, and the message must be in view again although
    // nothing about it has changed.
    await saveAndSee("Please enter the guest's first name")
    await field(page, 'First Name').fill('Mia')
    await field(page, 'Last Name').fill('Novak')
    await field(page, 'Email').fill('mia@example.com')
    // The next gap in the form lies further down, so the form has to scroll to another place than
    // before.
    await saveAndSee('When will this code be available to use?')
  })
})

test.describe('in large letters', () => {
  test.use({ viewport: { width: 277, height: 560 } })

  test('the list shows to the last letter who may come, and until when', async ({ page }) => {
    await open(page)
    const name = page.getByText('Nadia Petrova')
    // Text that is wider than its box is cut off. Polling allows for a layout that is still
    // settling.
    await expect.poll(() => name.evaluate((text) => text.scrollWidth > text.clientWidth)).toBe(false)
    const until = page.getByText(/^Available Until: .* at /).first()
    // This line may wrap, so it is the height that shows whether something is missing.
    await expect.poll(() => until.evaluate((text) => text.scrollHeight > text.clientHeight)).toBe(false)
  })
})

test('a guest comes for a weekend, another every Tuesday, and one of them later at other times', async ({
  page,
  platform,
}) => {
  // Months count from 0, so this is noon on Friday, 8 January 2027 in Chicago. In Tokyo, where the
  // browser is set, it is already 3 AM on Saturday, so a form that used the browser's zone would
  // get the day wrong.
  const friday = new TZDate(2027, 0, 8, 12, 'America/Chicago')
  // The script has to be added before the page opens, since it runs ahead of the page's own code.
  // It takes the time as a number, because the function is sent to the browser without the
  // variables around it.
  await page.addInitScript(stopClock, friday.getTime())
  platform.freshWorld({ speed: 'instant' })
  const drawer = page.getByRole('dialog')
  const pickDay = async (name: string, day: string) => {
    await button(page, name).press('Enter')
    await drawer.getByRole('gridcell', { name: day }).click()
    // The next picker opens in a drawer, too, and must not be confused with this one while it
    // closes.
    await expect(drawer).toBeHidden()
  }
  // The picker opens at noon here, and each press of the arrow adds an hour: 6 gives 6 PM, and 0
  // accepts the time as proposed.
  const pickTime = async (name: string, hoursLater = 0) => {
    await button(page, name).press('Enter')
    for (let hour = 0; hour < hoursLater; hour++) {
      await drawer.getByRole('slider', { name: 'Hour' }).press('ArrowRight')
    }
    await button(page, 'OK').click()
    await expect(drawer).toBeHidden()
  }

  await open(page)
  await invite(page, /^Temporary/)
  await field(page, 'Mobile Phone').fill('512 555 0134')
  await save(page)
  // The start date is the first thing missing. The name and the phone number are accepted.
  await expect(page.getByText('Please select a start date')).toBeInViewport()
  await pickDay('Start At Date', 'January 8th')
  await pickTime('Start At Time')
  await pickDay('End At Date', 'January 10th')
  await pickTime('End At Time', 6)
  await expectAccessible(page)
  await save(page)
  await expect(button(page, /Mia Novak.*Available Until: Sun Jan 10, 2027 at 6:00 PM/)).toBeVisible()
  // Chicago is six hours behind UTC in January: noon becomes 18:00, and 6 PM on the 10th becomes
  // midnight at the start of the 11th.
  const times = { temporary_start_at: '2027-01-08T18:00:00.000Z', temporary_end_at: '2027-01-11T00:00:00.000Z' }
  // The list has one element, so a second creation would fail here as well.
  expect(platform.received({ on: creation })).toMatchObject([{ body: times }])

  await invite(page, /^Recurring/)
  await field(page, 'Last Name').fill('Sitter')
  await field(page, 'Email').fill('mia@example.com')
  await pickTime('Start At Time')
  await pickTime('End At Time', 3)
  await page.getByRole('checkbox', { name: 'Tuesday' }).click()
  await expectAccessible(page)
  await save(page)
  await expect(button(page, /Mia Sitter.*Available On: Tue 12:00 PM/)).toBeVisible()

  await button(page, /Mia Sitter/).click()
  await button(page, 'Open Menu').click()
  await page.getByRole('checkbox', { name: 'Friday' }).click()
  await expectAccessible(page)
  // The change is made, its reply gets lost.
  platform.addFault({ on: 'PATCH *codes*', cutOff: true, times: 1 })
  await save(page)
  await expect(page.getByText('Guest access updated')).toBeVisible()
  // The stopped clock stands at noon on a Friday, the day just added. The guest may come now, so
  // the list names the end at 3 PM, where it named Tuesday before.
  await expect(button(page, /Mia Sitter.*Available Until: 3:00 PM/)).toBeVisible()
})

/** `page.clock` puts a `Date` in place from which those for other time zones can't be derived. */
function stopClock(now: number) {
  // The function itself is changed first, and the proxy below passes `Date.now` on to it.
  Date.now = () => now
  // `new Date()` without arguments gives the stopped time, while a call with arguments works as
  // usual. Passing `kind` on keeps subclasses intact: `TZDate` extends `Date` and would otherwise
  // come out as a plain date.
  window.Date = new Proxy(Date, {
    construct: (dates, parts, kind) => Reflect.construct(dates, parts.length > 0 ? parts : [now], kind) as Date,
  })
}

test('a form with something in it is not left by mistake, and a late answer moves no other screen', async ({
  page,
  platform,
  context,
}) => {
  await open(page)
  await invite(page, /^Permanent/)
  await field(page, 'Email').fill('mia@example.com')
  await context.setOffline(true)
  // The page needs a moment to notice that the network is gone, and saving before that would fail
  // in another way.
  await expect(page.getByText("You're offline").last()).toBeAttached({ timeout: 15_000 })
  await save(page)
  await expect(page.getByText('Not available while offline')).toBeVisible()
  await context.setOffline(false)
  // The message goes away by itself, without another attempt to save.
  await expect(page.getByText('Not available while offline')).toBeHidden()

  platform.addFault({ on: creation, status: 422, body: { errors: [{ description: 'Ask the office' }] }, times: 1 })
  await save(page)
  await expect(page.getByText('Ask the office')).toBeVisible()
  await button(page, 'Go back').last().click()
  await expect(page.getByText("You haven't finished creating your guest access code.")).toBeVisible()
  // Staying must keep the form as it was, including the reason for the refusal.
  await button(page, 'No').click()
  await expect(page.getByText('Ask the office')).toBeVisible()
  await button(page, 'Go back').last().click()
  await button(page, 'Yes').click()
  await expect(page.getByText('Ask the office')).toBeHidden()

  await button(page, /^Permanent/).click()
  await field(page, 'First Name').fill('Mia')
  await field(page, 'Last Name').fill('Novak')
  await field(page, 'Email').fill('mia@example.com')
  // Three seconds leave time to leave this form and open another before the answer comes.
  platform.addFault({ on: creation, delay: 3000, times: 1 })
  await save(page)
  await button(page, 'Go back').last().click()
  await button(page, 'Yes').click()
  await button(page, /^Recurring/).click()
  // Five guests were there before. Leaving the form doesn't take back the request, so the sixth
  // still arrives.
  await expect.poll(() => guestsOf(platform).length, { timeout: 15_000 }).toBe(6)
  // The platform has the guest before the page has handled the answer. The pause gives a wrong
  // jump the time to happen, as the check below would otherwise pass too early.
  await page.waitForTimeout(500)
  await expect(page.getByText('On these days')).toBeVisible()
})

test('a contact that is chosen late says who comes, and leaves when', async ({ page }) => {
  const contact = { id: '7', givenName: 'Rosa', familyName: 'Zamora', displayName: 'Rosa Zamora' }
  const lists = { phoneNumbers: [{ label: 'mobile', number: '(201) 555-0111' }], emailAddresses: [] }
  const answers = {
    permissions: { 'android.permission.READ_CONTACTS': 'granted' },
    contacts: [{ ...contact, ...lists }],
  }
  // Answers for contacts are put on `window` before the page's code runs, in place of those a
  // phone would give.
  await page.addInitScript((given) => Object.assign(window, { phone: { answers: given } }), answers)
  await open(page)
  await invite(page, /^Recurring/)
  // Chosen before the contact, to see that the import fills in who comes and leaves the days
  // alone.
  await page.getByRole('checkbox', { name: 'Tuesday' }).click()
  await button(page, 'Import Contacts').last().click()
  await page.getByRole('checkbox', { name: 'Rosa Zamora' }).click()
  await button(page, 'Done').last().click()
  await button(page, 'Import Contacts').last().click()
  await page.getByRole('radio', { name: 'Rosa Zamora' }).click()
  await button(page, 'Select').click()
  await button(page, 'Done').last().click()
  await expect(field(page, 'First Name')).toHaveValue('Rosa')
  // The number arrives as "(201) 555-0111" and is shown the way the field writes numbers.
  await expect(field(page, 'Mobile Phone')).toHaveValue('201 555 0111')
  await expect(page.getByRole('checkbox', { name: 'Tuesday' })).toBeChecked()
  await save(page)
  // The start time is the first thing missing, so the imported name and number and the chosen day
  // all passed.
  await expect(page.getByText('Please select a start time')).toBeInViewport()

  // From the form that changes a guest a contact leads to a new one.
  await button(page, 'Go back').last().click()
  await button(page, 'Yes').click()
  await button(page, 'Go back').last().click()
  await button(page, /Lucia Morales/).click()
  await button(page, 'Open Menu').click()
  await button(page, 'Import Contacts').last().click()
  await page.getByRole('radio', { name: 'Rosa Zamora' }).click()
  await button(page, 'Select').click()
  await button(page, 'Done').last().click()
  // The new guest's form lies on top of the one for Lucia, so there are two such fields and the
  // last is the new one.
  await expect(field(page, 'First Name').last()).toHaveValue('Rosa')
  await save(page)
  // Without `last()` the check also requires that a single form is left. It is Lucia's, with her
  // own name untouched by the contact.
  await expect(field(page, 'First Name')).toHaveValue('Lucia')
})

test('a guest belongs to the unit in which the form was opened, also when a notification leads to another one', async ({
  page,
  platform,
}) => {
  await openSignedIn(page, residents.ana)
  await button(page, 'Apartment 204').tap()
  await button(page, 'Access, tab').tap()
  await invite(page, /^Permanent/)
  await field(page, 'Email').fill('mia@example.com')
  // The notification switches the app to the other unit while the form is still unsaved.
  await openNotification(page, units.devices)
  await button(page, /^Back/).tap()
  await expect(field(page, 'First Name')).toHaveValue('Mia')
  await save(page)
  await expect.poll(() => platform.received({ on: creation }).map(({ path }) => path)).toHaveLength(1)
  // The request must name the unit in which the form was opened, not the one that is current since
  // the notification.
  expect(platform.received({ on: creation })[0]?.path).toContain(`/units/${units.everything}/`)
  await expect(page.getByText(`You are now in Apartment ${units.devices}`)).toBeVisible()
})

test('what is changed about a guest outlives a notification for another unit, the codes of the first unit don’t', async ({
  page,
}) => {
  await openSignedIn(page, residents.ana)
  await button(page, 'Apartment 204').tap()
  await button(page, 'Access, tab').tap()
  await button(page, /Lucia Morales/).tap()
  await button(page, 'Open Menu').tap()
  await field(page, 'First Name').fill('Luzia')
  await openNotification(page, units.devices)
  await button(page, /^Back/).tap()
  // The changed name has survived the detour to the other unit.
  await expect(field(page, 'First Name')).toHaveValue('Luzia')
  await button(page, 'Navigate back').tap()
  await button(page, 'Yes').tap()
  // Lucia's details belong to the first unit. Closing the form must not lead back to them, but to
  // the screen with the tabs.
  await expect(button(page, 'Revoke Access')).toBeHidden()
  await expect(button(page, 'Access, tab')).toBeVisible()
})

test('a guest whose access somebody else has just revoked is not shown as if it could be changed', async ({
  page,
  platform,
}) => {
  await open(page)
  await button(page, /Tom Becker/).tap()
  await button(page, 'Open Menu').tap()
  await field(page, 'First Name').fill('Thomas')
  // Tom is the second in the platform's list. The page still shows him, so it learns of the loss
  // only when it saves.
  guestsOf(platform).splice(1, 1)
  await save(page)
  await expect(page.getByText('This no longer exists')).toBeVisible()
  // The form goes away with the guest, because nothing typed into it could be saved any more.
  await expect(field(page, 'First Name')).toBeHidden()
  await button(page, 'Navigate back').tap()
  await button(page, 'Go back').tap()

  await button(page, /Lucia Morales/).tap()
  // Setting the length empties the platform's own array, where a new array would leave it as it
  // was. This time the guest is gone before the form opens, so the message must come without an
  // attempt to save.
  guestsOf(platform).length = 0
  await button(page, 'Open Menu').tap()
  await expect(page.getByText('This no longer exists')).toBeVisible()
})
