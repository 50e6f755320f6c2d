/*
 * Opens three toasts at once and checks that they leave separately, by themselves or by their
 * button, and that closing one by keyboard gives the focus back.
 */
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test('toasts of the same moment leave one by one', async ({ page }) => {
  await openSketch(page, 'toasts')
  await page.getByRole('button', { name: 'Show Toasts' }).tap()
  const close = page.getByRole('button', { name: 'Close' })
  await expect(close).toHaveCount(3)
  await expectAccessible(page)
  await expect(page.getByText('Info', { exact: true })).toBeHidden()
  // Info has left by itself, and the other two must not go with it.
  await expect(close).toHaveCount(2)
  await close.first().tap()
  await expect(close).toHaveCount(1)
  await page.getByRole('button', { name: 'Retry' }).tap()
  await expect(page.getByText('The hub is out of reach.')).toBeInViewport()
})

test('the keyboard closes a toast and is back where it was', async ({ page }) => {
  await page.setViewportSize({ width: 1024, height: 700 })
  await openSketch(page, 'toasts', { spanish: true, dark: true })
  const opener = page.getByRole('button', { name: 'Mostrar Avisos' })
  await opener.press('Enter')
  await expect(page.getByText('Éxito')).toBeInViewport()
  // One Tab from the opener reaches the toast's button.
  await page.keyboard.press('Tab')
  await page.keyboard.press('Enter')
  await expect(page.getByText('Éxito')).toBeHidden()
  // The focused button went away with its toast, so the focus has to be handed back to the opener.
  await expect(opener).toBeFocused()
  await expectAccessible(page)
})
