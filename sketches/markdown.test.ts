/*
 * Checks how the message sketch treats links and nested lists. A link opens a dialog first:
 * cancelling leaves the one page, agreeing opens the address in a new one.
 */
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test('a link in a message asks first, and leads out of the app only when the resident agrees', async ({ page }) => {
  // Answers for the desk's address here, so that following the link needs no network.
  await page.context().route(/desk\.example/, (route) => route.fulfill({ body: 'The desk' }))
  await openSketch(page, 'markdown', { spanish: true })
  await expect(page.getByText('john_doe.')).toBeVisible()
  await expect(page.getByRole('listitem').first()).toHaveText('1.Sign the rules')
  const link = page.getByRole('link', { name: 'the front desk' })
  await link.tap()
  const dialog = page.getByRole('dialog', { name: 'Saliendo de la aplicación Habitra' })
  await expect(dialog).toBeVisible()
  await expectAccessible(page)
  await page.getByRole('button', { name: 'Cancelar' }).tap()
  await expect(dialog).toBeHidden()
  expect(page.context().pages()).toHaveLength(1)

  // By the keyboard alone, in a list.
  await page.getByRole('listitem').getByRole('link', { name: 'rules' }).press('Enter')
  await expect(dialog).toBeVisible()
  // Waiting starts before the key is pressed, or the new page could open unnoticed.
  const opened = page.context().waitForEvent('page')
  await page.getByRole('button', { name: 'Continuar' }).press('Enter')
  await (await opened).waitForURL('https://desk.example/rules')
  await expect(dialog).toBeHidden()
})

test('a list within a list begins where the text above it does', async ({ page }) => {
  await openSketch(page, 'markdown')
  const text = await page.getByText('`Gym`').first().boundingBox()
  // The pattern takes the whole text, so the outer item, which contains this one, doesn't match.
  const inner = await page
    .getByRole('listitem')
    .filter({ hasText: /^1\.Weights$/ })
    .boundingBox()
  expect(inner?.x).toBe(text?.x)
})
