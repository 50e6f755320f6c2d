/*
 * Drives the accordion sketch by touch in English, where long content is cut off behind a button,
 * and by keyboard in dark Spanish, where focus has to skip what is closed. Both tests rely on the
 * sketch opening with its first panel expanded and its second one closed.
 */
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test('long content opens in part, then whole, and in part again', async ({ page }) => {
  await openSketch(page, 'accordion')
  const header = page.getByRole('button', { name: 'Bedroom' })
  const more = page.getByRole('button', { name: 'View More' })
  const last = page.getByRole('button', { name: 'The Last Rule' })
  await expect(page.getByText('The stove and the kettle are off.', { exact: true })).toBeInViewport()
  await expect(last).toBeHidden()
  await header.tap()
  await expect(header).toHaveAttribute('aria-expanded', 'true')
  await expectAccessible(page)
  await expect(last).not.toBeInViewport()
  await more.tap()
  await expect(more).toBeHidden()
  await last.tap()
  await header.tap()
  // Closing and reopening the panel must bring the cut back, although the content had been shown
  // whole before.
  await header.tap()
  await expect(more).toBeVisible()
})

test('the keyboard passes by what is closed, and opens what is cut off', async ({ page }) => {
  await openSketch(page, 'accordion', { spanish: true, dark: true })
  const header = page.getByRole('button', { name: 'Dormitorio' })
  await page.keyboard.press('Tab')
  await page.keyboard.press('Enter')
  await expect(page.getByRole('button', { name: 'Cocina' })).toHaveAttribute('aria-expanded', 'false')
  await page.keyboard.press('Tab')
  // With both panels closed, two Tabs lead to the second header and past it.
  await page.keyboard.press('Tab')
  await expect(header).not.toBeFocused()
  await header.press('Enter')
  await page.getByRole('button', { name: 'Ver más' }).press('Enter')
  // The pressed button is gone by now, so focus must move to the header, from where one Tab
  // reaches the button that was cut off.
  await expect(header).toBeFocused()
  await page.keyboard.press('Tab')
  await expect(page.getByRole('button', { name: 'La Última Regla' })).toBeFocused()
  await expectAccessible(page)
})
