/*
 * Opens the logout dialog by keyboard in Spanish, closes it with Escape and checks that the focus
 * is back on the button that opened it.
 */
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test('a dialog asks in the language of the app and gives the keyboard back', async ({ page }) => {
  await openSketch(page, 'dialogs', { spanish: true })
  await page.getByRole('button', { name: 'Log Out' }).press('Enter')
  await expect(page.getByRole('button', { name: 'Confirmar' })).toBeVisible()
  await expectAccessible(page)
  await page.keyboard.press('Escape')
  await expect(page.getByRole('button', { name: 'Log Out' })).toBeFocused()
})
