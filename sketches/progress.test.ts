/*
 * Fills a bar in two steps and compares what it announces with the width that is drawn.
 */
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test('a bar fills, and an icon takes the place of its label once all is done', async ({ page }) => {
  await openSketch(page, 'progress', { spanish: true })
  const bar = page.getByRole('progressbar', { name: 'Update' })
  const fill = bar.locator('> div')
  const goOn = page.getByRole('button', { name: 'Go on' })
  // At 0 there is no filled part at all, rather than one without width.
  await expect(fill).toHaveCount(0)
  await goOn.tap()
  await expect(bar).toHaveAttribute('aria-valuetext', '50%')
  const halfFull = async () => ((await fill.boundingBox())?.width ?? 0) / ((await bar.boundingBox())?.width ?? 0)
  await expect.poll(halfFull).toBeCloseTo(0.5)

  await goOn.tap()
  await expect(bar).toHaveAttribute('aria-valuetext', '100%')
  // The label stays in the page under a see-through parent. Playwright counts that as visible, so
  // the opacity itself is checked.
  await expect(page.getByText('100%').first().locator('..')).toHaveCSS('opacity', '0')
  // What is named by nobody is still a progress.
  await expect(page.getByRole('progressbar', { name: 'Progreso' }).first()).toHaveAttribute(
    'aria-valuetext',
    '2 of 5 rooms',
  )
})
