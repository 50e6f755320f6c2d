/*
 * Checks a booking form as a whole: emptied, reset, sent, waiting for its reply, and locked.
 * Snapshots of the accessibility tree serve as the record of what the form shows, so that before
 * and after can be compared as text. A submission stays open until Reply is pressed, which gives
 * the tests time to try the controls meanwhile.
 */
import type { Page } from '@playwright/test'
import { press } from '../e2e/find'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

/**
 * Keeps the searches inside the form, away from Reply, the Locked checkbox and the status line.
 */
const booking = (page: Page) => page.getByRole('group', { name: 'Booking' })

test('a form that was emptied shows it, each error under its field, and a reset what was there', async ({ page }) => {
  await openSketch(page, 'formik')
  const form = booking(page)
  await expect(form.getByRole('textbox', { disabled: true })).toHaveCount(0) // The phone fields come last.
  // Has to be taken once the phone fields are ready, or the comparison after the reset would be
  // with a form half loaded.
  const before = await form.ariaSnapshot()
  await press(page, 'Empty')
  // The list of fields is read once, without waiting, which is another reason to wait for the
  // phone fields first.
  for (const field of await form.getByRole('textbox').all()) await expect(field).toHaveValue('')
  for (const role of ['checkbox', 'radio'] as const)
    await expect(form.getByRole(role, { checked: true })).toHaveCount(0)
  // Colour and date say at once what is wrong, the others once they were left.
  await expect(form.getByText(/^No /)).toHaveText(['No color', 'No arrival'])

  await press(page, 'Send')
  // Sorted by role, since a field is looked up by role and exact name. The value is the word after
  // "No" in the error, which must be tied to the field as its description.
  const errors = {
    textbox: {
      ...{ Guest: 'guest', Note: 'note', Password: 'password', Nights: 'nights', Phone: 'phone' },
      ...{ 'Phone abroad': 'abroad', Deposit: 'deposit', Color: 'color', Birthday: 'birthday', Entry: 'entry' },
    },
    button: { Arrival: 'arrival', Breakfast: 'breakfast', Key: 'key' },
    checkbox: { Terms: 'terms', Heating: 'heating' },
    group: { Cleaning: 'days', Rooms: 'rooms' },
    radiogroup: { Bed: 'bed' },
  }
  for (const role of ['textbox', 'button', 'checkbox', 'group', 'radiogroup'] as const)
    for (const [name, error] of Object.entries(errors[role]))
      await expect(form.getByRole(role, { name, exact: true })).toHaveAccessibleDescription(`No ${error}`)

  await press(page, 'Reset')
  await expect.poll(() => form.ariaSnapshot()).toBe(before)
})

test('the form hands on what it shows, and takes no press until the reply nor while it is locked', async ({ page }) => {
  await openSketch(page, 'formik')
  const form = booking(page)
  // A password can be looked at all the time.
  const others = page.locator(':not([aria-label="show password"])')
  // Counts the controls in the wrong state: disabled ones while the form is open, enabled ones
  // while it is closed. None may be left.
  const expectClosed = async (isClosed: boolean) => {
    for (const role of ['textbox', 'button', 'checkbox', 'radio', 'slider'] as const)
      await expect(form.getByRole(role, { disabled: !isClosed }).and(others)).toHaveCount(0)
  }
  await expectClosed(false)
  // Shown as $13 and sent as 13.00.
  await form.getByRole('textbox', { name: 'Deposit' }).fill('12.5')
  await form.getByRole('textbox', { name: 'Entry' }).fill('')
  await form.getByRole('textbox', { name: 'Entry' }).pressSequentially('1205am')
  for (const name of ['Friday', 'Attic']) await form.getByRole('checkbox', { name }).tap()
  for (const name of ['Single', 'Coffee']) await form.getByRole('radio', { name }).tap()
  await form.getByRole('slider').press('ArrowRight')
  await form.getByRole('button', { name: /^Key/ }).tap()
  await form.getByRole('button', { name: /^Arrival/ }).tap()
  await page.getByRole('gridcell', { name: 'March 15th' }).tap()
  await form.getByRole('button', { name: /^Breakfast/ }).tap()
  await page.getByRole('radio', { name: 'pm' }).tap()
  await page.getByRole('button', { name: 'Ok' }).tap()

  const guest = form.getByRole('textbox', { name: 'Guest' })
  await guest.fill('Grace')
  await press(page, 'Send')
  await expectClosed(true)
  const shown = await form.ariaSnapshot()
  // What is shown and what is sent can differ in form: Breakfast reads 8:30 PM here and goes out
  // as 20:30:00.
  for (const text of ['Grace', '$13', '12:05 AM', 'Arrival, 03/15/2025', 'Breakfast, 8:30 PM', '71', 'Key, Red'])
    expect(shown).toContain(text)
  const sent = await page.getByRole('status').innerText()
  expect(JSON.parse(sent)).toEqual({
    ...{ guest: 'Grace', note: 'Ring twice', password: 'open', nights: 3, phone: '(415) 555-0132' },
    ...{ abroad: '+442079460958', deposit: '13.00', color: '#336699', birthday: '12/10/1985', entry: '12:05 AM' },
    ...{ arrival: '03/15/2025', breakfast: '20:30:00', days: [1, 3, 5], terms: true, rooms: ['hall', 'attic'] },
    ...{ bed: 'single', heating: true, warmth: 71, meal: 'coffee', key: 'Red' },
  })

  const tryAll = async (shown: string) => {
    // The controls are disabled, so without force each tap would wait for them in vain. The form
    // must look the same afterwards.
    for (const role of ['button', 'checkbox', 'radio'] as const)
      for (const control of await form.getByRole(role).and(others).all()) await control.tap({ force: true })
    expect(await form.ariaSnapshot()).toBe(shown)
  }
  await tryAll(shown)
  await press(page, 'Reply')
  await expectClosed(false)

  // The field that the keyboard is in keeps it.
  await guest.press('Enter')
  // Waiting for this makes sure that the second Enter falls into the open submission.
  await expect(form.getByRole('button', { name: 'Submitting...' })).toBeVisible()
  await guest.press('Enter')
  await press(page, 'Reply')
  await expectClosed(false)
  // One entry from Send and one from the first Enter; the second Enter must not add a third.
  await expect(page.getByRole('status')).toHaveText(`${sent},${sent}`)

  // Locking closes the form with no submission under way, and the same taps must again change
  // nothing.
  await page.getByRole('checkbox', { name: 'Locked' }).tap()
  await expectClosed(true)
  await tryAll(await form.ariaSnapshot())
})
