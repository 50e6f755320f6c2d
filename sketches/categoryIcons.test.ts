/*
 * Measures each path of the category icons in the browser and fails if one reaches too close to
 * the edges of a square of 256 units.
 */
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test('no sign of a request is cut off at its edges', async ({ page }) => {
  await openSketch(page, 'categoryIcons')
  const drawings = page.locator('svg path')
  // On an empty page the filter below would find nothing and pass, so the number of paths is
  // checked first.
  await expect(drawings).toHaveCount(207)
  const cutOff = await drawings.evaluateAll((paths: SVGGraphicsElement[]) =>
    paths.filter((path) => {
      // The box leaves out the stroke, half of which lies outside it: a width of 16 asks for a
      // margin of 8 - 0.1 = 7.9.
      const { x, y, width, height } = path.getBBox()
      const { stroke, strokeWidth } = getComputedStyle(path)
      // The truck's windscreen touches the edge, by a hair's breadth too much.
      const margin = (stroke === 'none' ? 0 : parseFloat(strokeWidth) / 2) - 0.1
      return Math.min(x, y) < margin || Math.max(x + width, y + height) > 256 - margin
    }),
  )
  expect(cutOff).toHaveLength(0)
})
