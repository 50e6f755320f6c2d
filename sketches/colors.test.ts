import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test('a colour is chosen by finger', async ({ page }) => {
  await openSketch(page, 'colors')
  const chosen = page.getByRole('status')
  const pad = page.getByRole('slider', { name: 'Saturation' })
  const { width = 0, height = 0 } = (await pad.boundingBox()) ?? {}
  await pad.tap({ position: { x: width / 4, y: height / 2 } })
  await expect(chosen).toHaveText('200 25 50')
  await page.getByRole('slider', { name: 'Hue' }).tap({ position: { x: width / 2, y: 20 } })
  await expect(chosen).toHaveText('180 25 50')
  await page.getByRole('menuitem', { name: 'White' }).tap()
  await expect(chosen).toHaveText('0 0 100')
})

test('a colour is chosen by keyboard, and named in Spanish', async ({ page }) => {
  await openSketch(page, 'colors', { spanish: true, dark: true })
  const chosen = page.getByRole('status')
  await page.keyboard.press('Tab')
  for (const key of ['ArrowRight', 'ArrowDown', 'ArrowUp', 'ArrowLeft']) await page.keyboard.press(key)
  await expect(page.getByRole('menuitem', { name: 'Principal' })).toBeFocused()

  await page.keyboard.press('Tab')
  await page.keyboard.press('ArrowUp')
  await page.keyboard.press('ArrowLeft')
  await expect(page.getByRole('slider', { name: 'Saturación' })).toHaveAttribute('aria-valuetext', /59 %, brillo 81 %/)
  await page.keyboard.press('Tab')
  await page.keyboard.press('End')
  await expect(chosen).toHaveText('359 59 81')
  await expectAccessible(page)
})
