/*
 * Opens each sketch that the script lists, first in light and then in dark, and runs the same
 * accessibility check on both.
 */
import { expectAccessible } from '../e2e/expectAccessible'
import { test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'
import { nameOf, sketches } from '../scripts/sketches'

for (const name of sketches().map(nameOf)) {
  test(`everybody can read and use the sketch "${name}", in light and dark`, async ({ page }) => {
    for (const dark of [false, true]) {
      await openSketch(page, name, { dark })
      await expectAccessible(page)
    }
  })
}
