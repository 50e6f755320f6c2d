/*
 * These tests check the tabs and nested lists of the displays sketch. Tabs are chosen by touch and
 * by keyboard in a narrow window, and the lists are compared as a screen reader would meet them.
 */
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test('a tab is chosen by touch and by keyboard, also one that has to be scrolled to', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 800 })
  await openSketch(page, 'displays')
  const [few, many] = [page.getByTestId('few'), page.getByTestId('many')]
  // Client widths are whole numbers, so tabs of equal width may still differ by one pixel.
  const widths = await few.getByRole('tab').evaluateAll((tabs) => tabs.map(({ clientWidth }) => clientWidth))
  expect(Math.max(...widths) - Math.min(...widths)).toBeLessThanOrEqual(1)
  await few.getByRole('tab', { name: 'Kitchen' }).tap()
  await expect(page.getByRole('status')).toHaveText('Kitchen')

  const last = many.getByRole('tab', { name: 'Garage' })
  await expect(last).not.toBeInViewport()
  // Garage starts out of view; the Tab from its neighbour reaches it, and Space selects it.
  await many.getByRole('tab', { name: 'Bath' }).focus()
  await page.keyboard.press('Tab')
  await page.keyboard.press('Space')
  await expect(last).toBeInViewport()
  await expect(last).toHaveAttribute('aria-selected', 'true')
})

test('lists are read out as lists within lists', async ({ page }) => {
  await openSketch(page, 'displays')
  // The inner list has to sit inside the second item, with letters where the outer one has Roman
  // numerals.
  await expect(page.getByRole('list').first()).toMatchAriaSnapshot(`
    - list:
      - listitem: /I\\. Close the valve/
      - listitem:
        - text: /II\\. Call the office/
        - list:
          - listitem: /a\\. Say where/
  `)
})
