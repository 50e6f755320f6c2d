/*
 * These tests enter dates into the three fields of the dates sketch by typing, pasting, arrow keys
 * and calendar. The helpers find a field by its label and compare its text boxes in order. What
 * the form hands on is read from the status line, which stays empty until a submit succeeds. A
 * fixed clock set before each test keeps the calendars in December 2026.
 */
import type { Locator, Page } from '@playwright/test'
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

// Months count from 0, so 11 is December. The clock has to be set before the sketch opens, as the
// calendar days named below depend on it.
test.beforeEach(({ page }) => page.clock.setFixedTime(new Date(2026, 11, 15, 12)))

const field = (page: Page, label: string) => page.getByRole('group', { name: label })
/**
 * Parts are matched to text boxes by position, and an empty string expects an empty box. Boxes
 * beyond the given parts are not checked.
 */
const expectDate = async (group: Locator, ...parts: string[]) => {
  for (const [place, part] of parts.entries()) await expect(group.getByRole('textbox').nth(place)).toHaveValue(part)
}
const save = (page: Page) => page.getByRole('button', { name: 'Save' }).click()
const sent = (page: Page) => page.getByRole('status')

const keyboards: Record<string, (page: Page, digits: string) => Promise<void>> = {
  'a keyboard': (page, digits) => page.keyboard.type(digits),
  // It names no keys and only changes the text.
  "a phone's browser": async (page, digits) => {
    // Inserting text fires an input event but no keydown or keyup, so the field has to work from
    // the changed text alone.
    for (const digit of digits) await page.keyboard.insertText(digit)
  },
}

// Registers one test per way of typing, with the same digits and the same expectations.
for (const [keyboard, type] of Object.entries(keyboards))
  test(`a date is typed without its separators on ${keyboard}`, async ({ page }) => {
    await openSketch(page, 'dates')
    const birthday = field(page, 'Birthday')
    await birthday.getByRole('textbox', { name: 'month' }).tap()
    // The focus has to move on by itself: 01 fills the month, 15 the day and 1990 the year, where
    // it stays.
    await type(page, '01151990')
    await expectDate(birthday, '01', '15', '1990')
    await expect(birthday.getByRole('textbox', { name: 'year' })).toBeFocused()
    await save(page)
    await expect(sent(page)).toHaveText('{"birthday":{"month":1,"day":15,"year":1990}}')

    await page.getByRole('button', { name: 'Empty' }).click()
    await expectDate(birthday, '', '', '')
    await expect(page.getByText('Please enter your birthday')).toBeVisible()
  })

test('the keyboard alone steps, pastes, deletes and submits a date', async ({ page, context }) => {
  // Without these permissions the page could not write the clipboard text that is pasted later.
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await openSketch(page, 'dates')
  const birthday = field(page, 'Birthday')
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key)
  }
  // From an empty month ArrowDown goes to 12, the letter is ignored, and ArrowUp takes the empty
  // day to 01.
  await press('Tab', 'ArrowDown', 'ArrowRight', 'x', 'ArrowUp')
  await expectDate(birthday, '12', '01', '')
  // Two steps left from the day pass the month and come round to the year at the other end.
  await press('ArrowLeft', 'ArrowLeft')
  await expect(birthday.getByRole('textbox', { name: 'year' })).toBeFocused()

  await page.evaluate(() => navigator.clipboard.writeText('2025-02-28'))
  await press('Control+v')
  // The pasted text has the year first, yet its parts land in month, day and year.
  await expectDate(birthday, '02', '28', '2025')
  // This leaves a year of two digits, which the field refuses with a message of its own.
  await press('Backspace', '2', '5')
  await expect(birthday.getByRole('textbox', { name: 'year' })).toHaveAccessibleDescription('Please select a year')
  await press('Enter')
  // Enter submits, but an invalid date keeps the form from handing anything on.
  await expect(sent(page)).toHaveText('')
  await press('Backspace', '2', '0', '2', '5', 'Enter')
  await expect(sent(page)).toHaveText('{"birthday":{"month":2,"day":28,"year":2025}}')
})

test('a stay is typed as it is written', async ({ page }) => {
  await openSketch(page, 'dates')
  const stay = field(page, 'Stay')
  await stay.getByRole('textbox').first().focus()
  // A slash closes a part early, so 1 becomes 01, and the dash leads over to the end date. The
  // last slash has no box to lead to, so the focus stays in the final year.
  await page.keyboard.type('1/2/2027 - 10/3/2027/')
  await expectDate(stay, '01', '02', '2027', '10', '03', '2027')
  await expect(stay.getByRole('textbox').last()).toBeFocused()
})

for (const width of [430, 1200])
  test(`a stay is typed, then changed in the calendar of a window ${width} wide`, async ({ page }) => {
    await page.setViewportSize({ width, height: 800 })
    // The wide window also covers the dark look: 430 is light, 1200 is dark.
    await openSketch(page, 'dates', { dark: width > 600 })
    const stay = field(page, 'Stay')
    // Measured before and after the error appears, to show that the message does not push the
    // boxes away.
    const getPlace = () => stay.getByRole('textbox', { name: 'end month' }).boundingBox()
    const place = await getPlace()
    await stay.getByRole('textbox', { name: 'start month' }).tap()
    await page.keyboard.type('12202026')
    await page.keyboard.press('Enter')
    // The end, December 18, now lies before the start, December 20.
    await page.keyboard.type('12182026')
    await expect(page.getByText('Start date must be before end date')).toBeVisible()
    expect(await getPlace()).toEqual(place)

    await page.getByRole('button', { name: 'open calendar' }).press('Enter')
    const calendar = page.getByRole('dialog', { name: 'Stay' })
    await calendar.getByRole('gridcell', { name: 'December 24th' }).tap()
    // The later day is tapped first, yet the stay runs from 22 to 24: the calendar puts the two in
    // order.
    await calendar.getByRole('gridcell', { name: 'December 22nd' }).tap()
    await expectAccessible(page)
    await page.keyboard.press('Escape')
    await expect(calendar).toBeHidden()
    await expectDate(stay, '12', '22', '2026', '12', '24', '2026')
  })

test('a day is chosen in Spanish, cleared and chosen anew', async ({ page }) => {
  await openSketch(page, 'dates', { spanish: true })
  const delivery = page.getByRole('button', { name: 'Delivery' })
  await delivery.tap()
  await page.getByRole('gridcell', { name: '24 de diciembre' }).tap()
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(delivery).toHaveAccessibleName('Delivery, 12/24/2026')
  await page.getByRole('button', { name: 'borrar' }).tap()
  // After clearing, a day can be picked without opening the calendar again.
  await page.getByRole('gridcell', { name: '25 de diciembre' }).press('Enter')
  await expect(delivery).toHaveAccessibleName('Delivery, 12/25/2026')
  await delivery.tap()
  // One day past the limit of December 25 in the schema.
  await page.getByRole('gridcell', { name: '26 de diciembre' }).tap()
  // The colour is taken from the message itself, so the label is compared with whatever the theme
  // uses for errors.
  const error = await page.getByText('Too late for Christmas').evaluate((text) => getComputedStyle(text).color)
  await expect(page.getByText('Delivery')).toHaveCSS('color', error)
})
