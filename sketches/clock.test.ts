/*
 * Sets the time on two analog clocks, by touching points of the dial or by keys. Each clock is
 * found by its test ID, since the page shows both at once, and both start at 15:20.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

const clock = (page: Page, name: string) => {
  const view = page.getByTestId(name)
  return { dial: view.getByRole('slider'), time: view.getByRole('status') }
}

test('a finger sets the hour, then the minutes', async ({ page }) => {
  await openSketch(page, 'clock', { dark: true })
  const { dial, time } = clock(page, 'half-day')
  // Straight below the centre lies 6, and as the clock stands in the afternoon, the hour becomes
  // 18.
  await dial.tap({ position: { x: 111, y: 200 } })
  await expect(time).toHaveText('18:20')
  await expectAccessible(page)
  // Setting the hour has turned the dial to the minutes, so the far left now means 45.
  await dial.tap({ position: { x: 22, y: 111 } })
  await expect(time).toHaveText('18:45')

  const wholeDay = clock(page, 'whole-day')
  // Straight up but only halfway out, this touch means hour 0 on the whole-day clock.
  await wholeDay.dial.tap({ position: { x: 111, y: 55 } })
  await expect(wholeDay.time).toHaveText('0:20')
})

test('the keyboard sets the time, which a screen reader hears in words', async ({ page }) => {
  await openSketch(page, 'clock', { spanish: true })
  const { dial, time } = clock(page, 'half-day')
  await expect(dial).toHaveAccessibleName('Hora')
  await dial.press('ArrowUp')
  await expect(dial).toHaveAttribute('aria-valuetext', '4 PM')
  await dial.press('Enter')
  await expect(dial).toHaveAccessibleName('Minutos')
  await dial.press('PageUp')
  await dial.press('ArrowLeft')
  await expect(time).toHaveText('16:24')
  await expectAccessible(page)
})
