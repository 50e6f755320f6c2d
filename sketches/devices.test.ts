/*
 * These tests operate the large device views by keyboard and check that thermostat controls can be
 * reached on a very narrow screen. The values they expect follow from the starting states in the
 * devices sketch.
 */
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test('the keyboard sets what is shown large: a lock, a level and the heat', async ({ page }) => {
  await openSketch(page, 'devices')
  await page.getByRole('button', { name: 'Unlock' }).press('Enter')
  await expect(page.getByText('Unlocking...')).toBeVisible()
  // Matched exactly, since a text search otherwise also accepts longer texts that contain the
  // word.
  await expect(page.getByText('Unlocked', { exact: true })).toBeVisible()

  await page.getByRole('slider', { name: 'Lamp' }).press('End')
  // End jumps from the initial 40 to the top of the range.
  await expect(page.getByText('Set to 100%')).toBeVisible()

  await page.getByRole('button', { name: 'increment heat setpoint' }).press('Enter')
  await expect(page.getByText('Heating to 69°F')).toBeVisible()
  await expectAccessible(page)
})

test('the controls of a thermostat stay on a narrow screen', async ({ page }) => {
  await page.setViewportSize({ width: 277, height: 640 })
  await openSketch(page, 'devices')
  const heat = page.getByRole('button', { name: 'decrement heat setpoint' })
  await heat.scrollIntoViewIfNeeded()
  // A ratio of 1 demands the whole button, so one cut off at the edge fails.
  await expect(heat).toBeInViewport({ ratio: 1 })
  await page.getByRole('radio', { name: 'Off' }).scrollIntoViewIfNeeded()
  await expect(page.getByRole('radio', { name: 'Off' })).toBeInViewport({ ratio: 1 })
})
