/*
 * Types, pastes and corrects a code in one field, each step building on the last. The status line
 * lists the codes sent, so it also shows when none went out.
 */
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test('a code is typed at its end or pasted whole, and its last digit sends it', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await openSketch(page, 'code', { spanish: true })
  const code = page.getByRole('textbox', { name: 'Código de verificación' })
  const told = page.getByRole('status')
  await expect(code).toBeFocused()
  await page.keyboard.type('123')
  await page.keyboard.press('ArrowLeft')
  // Neither the arrow key nor a click on the first cell may move the place of typing: the 4 must
  // end up behind 123.
  await code.click({ position: { x: 5, y: 5 } })
  await page.keyboard.type('4')
  await expect(code).toHaveValue('1234')

  const paste = async (text: string) => {
    await page.evaluate((copied) => navigator.clipboard.writeText(copied), text)
    await page.keyboard.press('Control+v')
  }
  await paste('654321') // Too long for the two cells that are left.
  await expect(code).toHaveValue('1234')
  await page.keyboard.press('Control+a')
  for (let digit = 0; digit < 4; digit++) await page.keyboard.press('Backspace')
  // Six characters fill the field, but the x fails the schema, so nothing is sent.
  await paste('65432x')
  await expect(page.getByText('A code has digits only')).toBeVisible()
  await expect(told).toHaveText('–')
  await page.keyboard.press('Backspace')
  await page.keyboard.type('1')
  await expect(told).toHaveText('654321')

  // Whoever sent a wrong one types on.
  await expect(code).toBeEditable()
  // The sent code stays in the field, so replacing its last digit is enough to send again.
  await page.keyboard.press('Backspace')
  await page.keyboard.type('2')
  await expect(told).toHaveText('654321, 654322')
})
