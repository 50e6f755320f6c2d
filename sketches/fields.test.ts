/*
 * Plays keys and mouse against the fields sketch, which is opened afresh before each test. What
 * reached the sketch's handlers is read from its status line, and what a field made of the input
 * from the field itself.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test.beforeEach(({ page }) => openSketch(page, 'fields'))

/**
 * The sketch appends its messages and joins them with "; ", so one message too many shows up here
 * as well.
 */
const told = (page: Page) => page.getByRole('status')

test('a number below the minimum goes from field and form alike', async ({ page }) => {
  const nights = page.getByLabel('Nights')
  await nights.fill('5')
  await page.getByRole('button', { name: 'Book' }).click()
  await expect(told(page)).toHaveText('Ada stays no nights')
  await expect(nights).toHaveValue('')

  // The 12 is valid, so this time there is a value in the form that the 5 has to push out. Enter
  // then submits straight from the field.
  await nights.fill('12')
  await nights.fill('5')
  await nights.press('Enter')
  await expect(told(page)).toHaveText('Ada stays no nights; Ada stays no nights')
  await expect(nights).toHaveValue('')
})

test('a held return key submits once', async ({ page }) => {
  await page.getByLabel('Guest').focus()
  // Key downs without a key up between them count as repeats of one held key. The pauses leave
  // time for a second submit to show.
  for (let repeat = 0; repeat < 5; repeat++) {
    await page.keyboard.down('Enter')
    await page.waitForTimeout(50)
  }
  await page.keyboard.up('Enter')
  await expect(told(page)).toHaveText('Ada stays 30 nights')
})

test('the caret of a date stays behind what was typed', async ({ page }) => {
  const date = page.getByLabel('Date')
  await date.pressSequentially('12242026')
  await expect(date).toHaveValue('12/24/2026')
  await date.press('Home')
  await date.press('Delete')
  await date.press('Delete')
  await date.pressSequentially('01')
  // The digits are now 01324202 and a 6 that no longer fits, hence 01/32/4202. Backspace must take
  // the 3 and not the last digit, and the 1 takes its place: 01/12/4202.
  await date.pressSequentially('3')
  await expect(date).toHaveValue('01/32/4202')
  await date.press('Backspace')
  await date.pressSequentially('1')
  await expect(date).toHaveValue('01/12/4202')
})

test('a date can be typed as it is written', async ({ page }) => {
  const date = page.getByLabel('Date')
  await date.pressSequentially('2/3/2024')
  await expect(date).toHaveValue('02/03/2024')
})

test('what is typed into the middle of a text stays there, also when the field rewrites it', async ({ page }) => {
  const car = page.getByLabel('Car')
  await car.press('Home')
  await car.press('ArrowRight')
  // The field turns each letter into a capital. If that sent the caret to the end, the result
  // would be "AXB 12YZ".
  await car.pressSequentially('xyz')
  await expect(car).toHaveValue('AXYZB 12')
})

test('sliding off the clear button leaves the field as it was', async ({ page }) => {
  const note = page.getByLabel('Note')
  await note.focus()
  const clear = await page.getByLabel('clear value').last().boundingBox()
  if (!clear) throw new Error('There is no button to clear the note')
  await page.mouse.move(clear.x + 12, clear.y + 12)
  await page.mouse.down()
  // The button is released far from where it went down, so no click may come of it.
  await page.mouse.move(clear.x - 100, clear.y + 200)
  await page.mouse.up()
  await expect(note).toBeFocused()
  await expect(note).toHaveValue('Ring twice')
})

test('a tap on an open row only closes it', async ({ page }) => {
  const row = page.getByText('Swipe me')
  await row.hover() // Waits until the row stands still.
  // Measured before the swipe, as the place the row has to return to.
  const box = await row.boundingBox()
  if (!box) throw new Error('There is no row')
  const y = box.y + box.height / 2
  await page.mouse.move(box.x + 20, y)
  await page.mouse.down()
  await page.mouse.move(box.x - 200, y, { steps: 10 })
  await page.mouse.up()
  await page.waitForTimeout(600)
  const left = async () => (await row.boundingBox())?.x
  expect(await left()).toBeLessThan(box.x - 30)
  // The open row takes this click for closing, so neither "row pressed" nor "deleted" may be told.
  // The next click finds it closed and counts.
  await page.mouse.click(box.x + 60, y)
  await expect.poll(left).toBe(box.x)
  await expect(told(page)).toBeEmpty()
  await row.click()
  await expect(told(page)).toHaveText('row pressed')
})

test('a collapsed area opens when the keyboard goes into it', async ({ page }) => {
  await page.getByRole('button', { name: 'The end' }).focus()
  await expect(page.getByRole('button', { name: 'View Less' })).toBeVisible()
  await page.keyboard.press('Enter')
  await expect(told(page)).toHaveText('read to the end')
})
