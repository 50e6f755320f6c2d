/*
 * Chooses days in the single calendar and in the range calendar, by touch and by keyboard, and
 * reads them from the status line they share. That line begins with the single day, so a range
 * comes after a dash. The page's clock stands in December 2026, the month in which the sketch's
 * bounds lie.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test.beforeEach(({ page }) => page.clock.setFixedTime(new Date(2026, 11, 15, 12)))

/**
 * A string is compared with the whole line, so a lone day also proves that no range has been set.
 */
const expectChosen = (page: Page, text: string) => expect(page.getByRole('status')).toHaveText(text)

test('a day is chosen by touch, and none that is out of bounds', async ({ page }) => {
  await openSketch(page, 'calendar', { spanish: true })
  const calendar = page.getByTestId('day')
  await calendar.getByRole('gridcell', { name: 'lunes, 28 de diciembre de 2026' }).tap()
  await expectChosen(page, 'Mon Dec 28 2026')
  // Forcing skips Playwright's wait for an enabled target, so the touch lands on the day after the
  // last one allowed.
  await calendar.getByRole('gridcell', { name: 'jueves, 31 de diciembre de 2026' }).tap({ force: true })
  await expectChosen(page, 'Mon Dec 28 2026')
  // The bounds limit what can be chosen, not which month can be looked at.
  await calendar.getByRole('button', { name: 'Año Siguiente' }).tap()
  await expect(calendar.getByRole('grid', { name: 'diciembre 2027' })).toBeVisible()
})

test('the keyboard alone chooses a day and leaves out those out of bounds', async ({ page }) => {
  await openSketch(page, 'calendar')
  await page.getByTestId('day').getByRole('button', { name: 'Next Year' }).focus()
  await page.keyboard.press('Tab')
  // Two weeks down and two days to the right lead from the 15th to the 31st. It takes the focus
  // although it is out of bounds, and Enter must leave it unchosen.
  for (const key of ['ArrowDown', 'ArrowDown', 'ArrowRight', 'ArrowRight', 'Enter']) await page.keyboard.press(key)
  // Both calendars show this day; the first match is in the upper one.
  await expect(page.getByRole('gridcell', { name: 'Thursday, December 31st, 2026' }).first()).toBeFocused()
  await expectChosen(page, '–')
  await page.keyboard.press('ArrowLeft')
  await page.keyboard.press('Enter')
  await expectChosen(page, 'Wed Dec 30 2026')
  // From another month and back.
  for (const key of ['PageDown', 'PageUp', 'ArrowLeft', 'Space']) await page.keyboard.press(key)
  // The page keys lead to January and back to the 30th, and one step left makes it the 29th.
  await expectChosen(page, 'Tue Dec 29 2026')
})

for (const dark of [false, true])
  test(`a range runs from December to January, ${dark ? 'dark' : 'light'}`, async ({ page }) => {
    await openSketch(page, 'calendar', { dark })
    const calendar = page.getByTestId('range')
    await calendar.getByRole('gridcell', { name: 'December 28th' }).tap()
    await calendar.getByRole('button', { name: 'Next Month' }).tap()
    await calendar.getByRole('gridcell', { name: 'January 5th' }).tap()
    await expectChosen(page, '–, Mon Dec 28 2026, Tue Jan 05 2027')
    await expect(calendar.getByRole('grid', { name: 'January 2027' })).toBeVisible()
    // Only the two ends count as selected, not the days between them.
    await expect(calendar.getByRole('gridcell', { selected: true })).toHaveCount(2)
    await expectAccessible(page)
    await calendar.getByRole('button', { name: 'Previous Month' }).tap()
    await expectAccessible(page)
  })
