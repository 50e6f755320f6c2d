import { expect, test } from './flow'

test('the app opens on its first screen, and the splash goes', async ({ page }) => {
  await page.goto('/')
  await expect(page.getByRole('button', { name: 'Sign In' })).toBeVisible()
  await expect(page.locator('#splash')).toHaveCount(0)

  // What loads behind it loads, too.
  await page.waitForLoadState('networkidle')
  const reported = await page.evaluate(() =>
    window.phone?.asked?.filter(({ call }) => call === 'crashReporting.captureException'),
  )
  expect(reported).toEqual([])
})

test('who is faster than the scripts waits for them', async ({ page }) => {
  await page.route('**/__common-*', async (route) => {
    await new Promise((resolve) => setTimeout(resolve, 1500))
    await route.continue()
  })
  const signInScript = page.waitForResponse(/LoginWithPersona/)
  await page.goto('/')
  await signInScript
  await page.getByRole('button', { name: 'Sign In' }).click()
  await expect(page.getByRole('textbox', { name: 'Email' })).toBeVisible()
})

test('in a wide window the app stands in a frame the size of a phone', async ({ page }) => {
  await page.setViewportSize({ width: 1280, height: 900 })
  await page.goto('/')
  await expect(page.frameLocator('iframe').getByRole('button', { name: 'Sign In' })).toBeVisible()
  expect(await page.evaluate(() => document.querySelectorAll('script[src]').length)).toBe(0)
})
