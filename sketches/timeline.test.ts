/*
 * Checks on a narrow screen, in two looks, that a long title neither pushes out nor wraps the time
 * beside it.
 */
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

for (const look of [{}, { dark: true, spanish: true }])
  test(`a long title leaves the time its place on the timeline ${JSON.stringify(look)}`, async ({ page }) => {
    await page.setViewportSize({ width: 360, height: 1000 })
    await openSketch(page, 'timeline', look)
    const time = page.getByText('9:05 AM')
    // Ratio 1 asks for the whole text, not just an edge.
    await expect(time).toBeInViewport({ ratio: 1 })
    await expect(time).toHaveCSS('height', '20px') // One line.
    await expectAccessible(page)
  })
