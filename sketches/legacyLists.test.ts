/*
 * Opens the legacy lists sketch in two looks and checks that choosing one room releases the other,
 * by tap and by key, and that a refresh marks the chosen row as busy but not Kitchen.
 */
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { hasWholeRing } from '../e2e/hasWholeRing'
import { openSketch } from '../e2e/openSketch'

for (const look of [{}, { dark: true, spanish: true }])
  test(`the older lists are read out and a row is chosen by touch and by key ${JSON.stringify(look)}`, async ({
    page,
  }) => {
    await openSketch(page, 'legacyLists', look)
    const [kitchen, bath] = [
      page.getByRole('checkbox', { name: 'Kitchen' }),
      page.getByRole('checkbox', { name: 'Bath' }),
    ]
    await expect(bath).toBeChecked()
    await kitchen.tap()
    await expect(kitchen).toBeChecked()
    await expect(bath).not.toBeChecked()
    // Focus goes from the tapped Kitchen to Bath, the next row, which Space then chooses.
    await page.keyboard.press('Tab')
    expect(await hasWholeRing(page)).toBe(true)
    await page.keyboard.press('Space')
    await expect(bath).toBeChecked()
    await page.getByRole('button', { name: 'Refresh' }).press('Enter')
    await expect(bath).toHaveAttribute('aria-busy', 'true')
    await expect(kitchen).not.toHaveAttribute('aria-busy', 'true')
    await expectAccessible(page)
  })
