/*
 * Checks that the flat and the sectioned list share one selection. Both hold the guests in the
 * same order, so an index means the same guest in each.
 */
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test('a guest chosen in one list shows in the other, by touch and by keyboard', async ({ page }) => {
  await openSketch(page, 'lists')
  const flat = page.getByTestId('flat').getByRole('checkbox')
  const sections = page.getByTestId('sections').getByRole('checkbox')
  await flat.nth(3).tap()
  await expect(sections.nth(3)).toBeChecked()
  await sections.nth(0).focus()
  await page.keyboard.press('Space')
  await expect(flat.nth(0)).toBeChecked()
})
