/*
 * Takes the day and time fields through their dialogs, by touch and by keys, and reads the outcome
 * from the fields' names and the status line. The page's clock is fixed before each test, because
 * the pickers start from the current date and time.
 */
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

// Months count from 0, so this is 15 December 2026 at 00:05, an hour that a half-day clock shows
// as 12.
test.beforeEach(({ page }) => page.clock.setFixedTime(new Date(2026, 11, 15, 0, 5)))

test('a time starts from the clock on the wall and counts once it is confirmed', async ({ page }) => {
  await openSketch(page, 'appointment', { dark: true })
  const time = page.getByRole('button', { name: 'Time' })
  await time.tap()
  const dialog = page.getByRole('dialog', { name: 'Time' })
  await expect(dialog.getByRole('button', { name: 'Hour: 12' })).toBeVisible()
  await dialog.getByRole('radio', { name: 'pm' }).tap()
  await expectAccessible(page)
  await dialog.getByRole('button', { name: 'Cancel' }).tap()
  await expect(dialog).toBeHidden()
  // Cancelling drops the pm chosen above, so nothing follows the comma.
  await expect(page.getByRole('status')).toHaveText('–,')

  await time.press('Enter')
  await dialog.getByRole('radio', { name: 'pm' }).press('Enter')
  // One step on from 12 pm is 1 pm, and the untouched minutes stay at 5, which makes 13:05:00.
  await dialog.getByRole('slider', { name: 'Hour' }).press('ArrowRight')
  await dialog.getByRole('button', { name: 'Ok' }).press('Enter')
  await expect(time).toHaveAccessibleName('Time, 1:05 PM')
  await expect(page.getByRole('status')).toHaveText('–, 13:05:00')
})

test('a day is chosen in Spanish, and the calendar can be left', async ({ page }) => {
  await openSketch(page, 'appointment', { spanish: true })
  const day = page.getByRole('button', { name: 'Day' })
  await day.tap()
  await page.getByRole('button', { name: 'Cerrar' }).tap()
  await expect(page.getByRole('dialog')).toBeHidden()
  await day.press('Enter')
  await page.getByRole('gridcell', { name: '24 de diciembre' }).tap()
  await expect(day).toHaveAccessibleName('Day, 12/24/2026')
})
