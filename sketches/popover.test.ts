/*
 * Opens a popover, presses the button in it once and closes it again, for two widths and three
 * ways out, which makes six tests. The focus has to move into the popover and back to its opener,
 * and the count has to outlive the closing.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

const waysOut: Record<string, (page: Page) => Promise<void>> = {
  'a touch beside it': (page) => page.touchscreen.tap(20, 20),
  'the Escape key': (page) => page.keyboard.press('Escape'),
  'the button that screen readers find': (page) => page.getByRole('button', { name: 'close' }).press('Enter'),
}

for (const width of [360, 1200])
  for (const [name, close] of Object.entries(waysOut))
    test(`a popover opens ${width} wide and is closed by ${name}`, async ({ page }) => {
      await page.setViewportSize({ width, height: 800 })
      await openSketch(page, 'popover')
      const opener = page.getByRole('button', { name: 'Guests' })
      await opener.press('Enter')
      const popover = page.getByRole('dialog', { name: 'Guests' })
      const content = popover.getByRole('button', { name: 'One more' })
      await expect(content).toBeFocused()
      await content.press('Enter')
      await expectAccessible(page)
      // A ratio of 1 asks for the whole button to be in view, not just a part.
      await expect(content).toBeInViewport({ ratio: 1 })
      await close(page)
      await expect(popover).toBeHidden()
      await expect(opener).toBeFocused()
      await expect(page.getByRole('status')).toHaveText('1')
    })
