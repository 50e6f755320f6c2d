/*
 * These tests work the search boxes, switches and sliders of the controls sketch. They compare its
 * status line, a JSON array of switch, level, text and last button, with what the input should
 * have caused.
 */
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test.beforeEach(({ page }) => openSketch(page, 'controls'))

test('a search box offers its button until somebody types, and clearing leaves the keyboard in it', async ({
  page,
}) => {
  const search = page.getByRole('searchbox', { name: 'Search contacts' })
  const recent = page.getByRole('button', { name: 'Recent' })
  await recent.tap()
  await search.tap()
  await expect(recent).toBeHidden()
  await search.fill('Ada')
  // Both search boxes show the same text and so both can be cleared; the first one is meant.
  await page.getByRole('button', { name: 'clear value' }).first().tap()
  await expect(search).toBeFocused()
  await expect(search).toHaveValue('')
  await expect(recent).toBeHidden()
  await search.blur()
  await expect(recent).toBeVisible()
  await expect(page.getByRole('status')).toHaveText('[true,70,"","recent"]')
})

test('in a list the label switches, too, and the keyboard reaches switch and slider', async ({ page }) => {
  await page.getByText('Alerts in a list').tap()
  await expect(page.getByRole('status')).toHaveText('[false,70,"",""]')
  // All switches share one value, so this turns on again what the label turned off.
  await page.getByRole('checkbox', { name: 'Bare' }).press('Space')
  await page.getByRole('slider', { name: 'Heating to' }).press('ArrowRight')
  // One arrow key is one step: 70 becomes 71.
  await expect(page.getByText('71 °F')).toBeVisible()
  await expect(page.getByRole('status')).toHaveText('[true,71,"",""]')
})
