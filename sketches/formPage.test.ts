/*
 * Measures where a section's heading stands relative to its first field, on a narrow and on a wide
 * page.
 */
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

for (const [width, place] of [
  [430, 'above'],
  [800, 'beside'],
] as const)
  test(`${width} wide a section's heading stands ${place} its fields`, async ({ page }) => {
    await page.setViewportSize({ width, height: 800 })
    await openSketch(page, 'formPage')
    const heading = await page.getByRole('heading', { name: 'Guest', level: 4 }).boundingBox()
    const field = await page.getByLabel('First Name').boundingBox()
    if (!heading || !field) throw new Error('The section is not there')
    // Both comparisons run at each width, so a field that is beside and also below the heading
    // fails.
    expect(field.x > heading.x + heading.width).toBe(place === 'beside')
    expect(field.y > heading.y + heading.height).toBe(place === 'above')
  })
