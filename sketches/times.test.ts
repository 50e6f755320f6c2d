/*
 * Checks typed, pasted and picked times against the boxes, the picker and the JSON that the form
 * hands on. The boxes show a 12-hour clock while saved hours count from 0 to 23, which is why
 * midnight and noon come up repeatedly. Shared helpers read the boxes and save the form, and one
 * sends raw touch events to turn a column of the picker.
 */
import type { Locator, Page } from '@playwright/test'
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

const field = (page: Page, label: string) => page.getByRole('group', { name: label })
/**
 * Compares the boxes from left to right: hour, minute, half of the day.
 */
const expectTime = async (group: Locator, ...parts: string[]) => {
  for (const [place, part] of parts.entries()) await expect(group.getByRole('textbox').nth(place)).toHaveValue(part)
}
/** What the form hands on. */
const expectSaved = async (page: Page, values: object) => {
  // The JSON must match as a whole, key order included: fields stand in the order they were set,
  // and one without a value is left out.
  await page.getByRole('button', { name: 'Save' }).click()
  await expect(page.getByRole('status')).toHaveText(JSON.stringify(values))
}

const keyboards: Record<string, (page: Page, keys: string) => Promise<void>> = {
  'a keyboard': (page, keys) => page.keyboard.type(keys),
  // It names no keys and only changes the text.
  "a phone's browser": async (page, keys) => {
    // One character at a time, since a single insert would arrive as one change.
    for (const key of keys) await page.keyboard.insertText(key)
  },
}

for (const [keyboard, type] of Object.entries(keyboards))
  test(`five past midnight and five past noon are typed on ${keyboard}`, async ({ page }) => {
    await openSketch(page, 'times')
    const wake = field(page, 'Wake up')
    // Beside the boxes.
    await wake.tap({ position: { x: 200, y: 40 } })
    // The characters spread over the boxes by themselves: 12, then 05, then "a" for AM.
    await type(page, '1205a')
    await expectTime(wake, '12', '05', 'AM')
    // 12 AM is hour 0, and 12 PM below is hour 12.
    await expectSaved(page, { wake: { hour: 0, minute: 5 } })
    await wake.getByRole('textbox').last().tap()
    await type(page, 'p')
    await expectTime(wake, '12', '05', 'PM')
    await expectSaved(page, { wake: { hour: 12, minute: 5 } })
    await wake.getByRole('textbox').nth(1).tap()
    await type(page, '30')
    await expectTime(wake, '12', '30', 'PM')
    await wake.getByRole('textbox').first().tap()
    // No hour on this clock starts with 4, so one digit is enough for 04; with PM it is saved as
    // 16.
    await type(page, '4')
    await expectTime(wake, '04', '30', 'PM')
    await expectSaved(page, { wake: { hour: 16, minute: 30 } })
    await wake.getByRole('textbox').first().tap()
    await type(page, '09')
    await expectTime(wake, '09', '30', 'PM')
  })

test('a time is typed as it is written', async ({ page }) => {
  await openSketch(page, 'times')
  const wake = field(page, 'Wake up')
  await wake.getByRole('textbox').first().focus()
  // The typed colon and space do no harm, and the single 1 becomes 01.
  await page.keyboard.type('1:05 pm')
  await expectTime(wake, '01', '05', 'PM')
})

test('a pasted time means what it says', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await openSketch(page, 'times')
  await field(page, 'Wake up').getByRole('textbox').first().focus()
  // The second text has a narrow no-break space and small letters, and must still be read as
  // midnight, hour 0.
  for (const [text, hour] of Object.entries({ '12:05 PM': 12, '12:05\u202fam': 0 })) {
    await page.evaluate((copied) => navigator.clipboard.writeText(copied), text)
    await page.keyboard.press('Control+v')
    await expectSaved(page, { wake: { hour, minute: 5 } })
    // Saving moved the focus to the button, and the next paste needs the first box.
    await field(page, 'Wake up').getByRole('textbox').first().focus()
  }
})

const getPicker = (page: Page) => page.getByRole('dialog', { name: 'time picker' })
const chosen = (page: Page, column: string) =>
  getPicker(page).getByRole('menu', { name: column }).locator('[aria-current=true]')

/** Turns a column by nearly so many rows and lets it go: it finds its place by itself. */
async function turn(page: Page, column: string, rows: number) {
  const button = getPicker(page).getByRole('button', { name: `decrement ${column}` })
  await button.tap({ trial: true }) // The picker has stopped moving.
  // The summary reads like "12 : 05 : PM", so the spaced colon finds it.
  const summary = getPicker(page).getByText(/ : /)
  const before = await summary.innerText()
  const box = await button.boundingBox()
  if (!box) throw new Error(`There is no column "${column}"`)
  // A touch that moves and is held goes through the DevTools protocol, which ties this helper to
  // Chromium.
  const client = await page.context().newCDPSession(page)
  const touch = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    client.send('Input.dispatchTouchEvent', { type, touchPoints })
  // Starts 20 pixels above the decrement button, which puts the finger on the column.
  const [x, y] = [box.x + box.width / 2, box.y - 20]
  // The moves that follow are 10 pixels apart, 40 to a row: for 11 rows the finger ends 10 + 440 =
  // 450 pixels above its start.
  await touch('touchStart', { x, y })
  // The first movement only tells the browser that this is no tap.
  for (let row = 0; row <= rows; row += 0.25) await touch('touchMove', { x, y: y - 10 - 40 * row })
  // While a finger holds the column, nothing is chosen.
  await page.waitForTimeout(300)
  await expect(summary).toHaveText(before)
  await touch('touchEnd')
}

for (const width of [360, 1200])
  test(`five past midnight and noon are picked by touch in a window ${width} wide`, async ({ page }) => {
    await page.setViewportSize({ width, height: 800 })
    await openSketch(page, 'times', { dark: width > 600 })
    await page.getByRole('button', { name: 'toggle time picker' }).first().tap()
    // Eleven rows on from 01 is 12; the minutes below go five rows on from 00.
    await turn(page, 'hour', 11)
    await expect(chosen(page, 'hour')).toHaveText('12')
    await turn(page, 'minute', 5)
    await expect(chosen(page, 'minute')).toHaveText('05')
    await expect(getPicker(page).getByText('12 : 05 : PM')).toBeVisible()
    // Turns noon into midnight: 12:05 PM becomes 12:05 AM, saved below as hour 0.
    await getPicker(page).getByRole('radio', { name: 'AM' }).tap()
    await expectAccessible(page)
    // A tap outside closes the picker, and the focus goes to the first box of its field.
    await page.touchscreen.tap(20, 20)
    await expect(getPicker(page)).toBeHidden()
    const entry = field(page, 'Entry until')
    await expect(entry.getByRole('textbox').first()).toBeFocused()
    await expectTime(entry, '12', '05', 'AM')
    await field(page, 'Wake up').getByRole('textbox').first().tap()
    // Without a letter the time counts as morning: 0800 is saved as hour 8.
    await page.keyboard.type('0800')
    await expectSaved(page, { entry: { hour: 0, minute: 5 }, wake: { hour: 8, minute: 0 } })
  })

test('the keyboard alone turns the columns, and leaves them to the field', async ({ page }) => {
  await openSketch(page, 'times')
  // Sets the field to 15:30 from outside, so the picker opens on 03, 30 and PM.
  await page.getByRole('button', { name: 'Half past three' }).click()
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key)
  }
  await page.getByRole('button', { name: 'toggle time picker' }).first().press('Enter')
  await expect(chosen(page, 'hour')).toBeFocused()
  await expect(chosen(page, 'hour')).toHaveText('03')
  // The hour goes from 03 to 05, ArrowRight changes to the minutes, and ArrowUp takes 30 back to
  // 29.
  await press('ArrowDown', 'ArrowDown', 'ArrowRight', 'ArrowUp')
  await expect(getPicker(page).getByText('05 : 29 : PM')).toBeVisible()
  await expect(chosen(page, 'minute')).toBeFocused()
  await expect(chosen(page, 'minute')).toBeInViewport({ ratio: 1 })
  // Goes on to the half of the day, where AM is chosen; Escape closes the picker and keeps the
  // choice.
  await press('ArrowRight', 'ArrowLeft', 'Space', 'Escape')
  const entry = field(page, 'Entry until')
  await expectTime(entry, '05', '29', 'AM')
  await expect(entry.getByRole('textbox').first()).toBeFocused()
})

test('buttons turn the columns on and on, on the 24-hour clock, too', async ({ page }) => {
  await openSketch(page, 'times')
  await page.getByRole('button', { name: 'toggle time picker' }).last().tap()
  await getPicker(page).getByRole('button', { name: 'decrement hour' }).tap()
  await getPicker(page).getByRole('button', { name: 'decrement minute' }).tap()
  // Both columns wrap backwards from 00, each by itself: the hour stays 23 when the minute becomes
  // 59. Dashes stand where the other clock has AM or PM.
  await expect(getPicker(page).getByText('23 : 59 : --')).toBeVisible()
  await getPicker(page).getByRole('button', { name: 'increment minute' }).tap()
  await getPicker(page).getByRole('menu', { name: 'hour' }).getByRole('menuitem', { name: '22' }).tap()
  await expect(getPicker(page).getByText('22 : 00 : --')).toBeVisible()
})

test('days are chosen by touch and by the space bar, and one is asked for', async ({ page }) => {
  await openSketch(page, 'times', { spanish: true })
  await field(page, 'Wake up').getByRole('textbox').first().tap()
  await page.keyboard.type('0800')
  const day = (name: string) => page.getByRole('checkbox', { name })
  await day('miércoles').tap()
  await day('lunes').press('Space')
  // Sunday is disabled in the sketch, so the tap needs force and must change nothing.
  await day('domingo').tap({ force: true })
  // Days count from Sunday as 0 and keep the order of choosing: Wednesday, 3, then Monday, 1.
  await expectSaved(page, { wake: { hour: 8, minute: 0 }, days: [3, 1] })
  await day('miércoles').press('Enter')
  // This takes away the last day, so the rule of at least one day fails and its message shows.
  await day('lunes').tap()
  await expect(page.getByText('Please choose a day')).toBeVisible()
})

test('a time as text completes itself, and can be deleted', async ({ page }) => {
  await openSketch(page, 'times')
  const text = page.getByRole('textbox', { name: 'Time as text' })
  await text.pressSequentially('1205am')
  await expect(text).toHaveValue('12:05 AM')
  // "12:05 AM" has eight characters, so six deletions leave two. The completion must not put back
  // what was just deleted.
  for (let count = 0; count < 6; count++) await text.press('Backspace')
  await expect(text).toHaveValue('12')
})
