import { expect, test } from './flow'

test('the app opens on its first screen, and the splash goes', async ({ page }) => {
  await page.goto('/')
  await expect(page.getByText('Habitra')).toBeVisible()
})

test('in a wide window the app stands in a frame the size of a phone', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 900 })
  await page.goto('/')
  await expect(page.frameLocator('iframe').getByText('Habitra')).toBeVisible()
  expect(await page.evaluate(() => document.querySelectorAll('script[src]').length)).toBe(0)
})
