/*
 * Checks that a picker starts blank and passes on its choices as numbers.
 */
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test('nothing is chosen at first, then the keyboard chooses', async ({ page }) => {
  await openSketch(page, 'picker')
  const picker = page.getByRole('combobox', { name: 'Delay' })
  await expect(picker.locator('option:checked')).toHaveText('')
  // From the blank, one arrow down lands on the first option, 0.
  await picker.press('ArrowDown')
  await expect(page.getByRole('status')).toHaveText('0')
  await picker.selectOption('30 minutes')
  await expect(page.getByRole('status')).toHaveText('30')
})
