/*
 * Walks through the three steps by touch and by keyboard, reading the position from the progress
 * bar and the result from the status. Pauses of 400 ms keep one step change apart from the next
 * press.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

const expectStep = (page: Page, text: string) =>
  expect(page.getByRole('progressbar')).toHaveAttribute('aria-valuetext', text)

test('by touch: a failing step stays, a double press moves one step, the last step hands on every value', async ({
  page,
}) => {
  await openSketch(page, 'steps', { spanish: true })
  const next = page.getByRole('button', { name: 'Siguiente' })
  // The name is still blank, so validation keeps the first step.
  await next.tap()
  await expect(page.getByText('Who is coming?')).toBeVisible()
  await expectStep(page, 'Paso 1 de 3: Guest')

  await page.getByLabel('Name').fill('Óscar')
  await next.dblclick()
  await expect(page.getByRole('radio', { name: 'Ground' })).toBeChecked()
  // A late second move would show by now; the double press must count once.
  await page.waitForTimeout(400)
  await expectStep(page, 'Paso 2 de 3: Floor')
  await next.tap()
  await expect(page.getByLabel('Note')).toBeVisible()
  await page.waitForTimeout(400)
  await next.dblclick()
  // One entry means one submission despite the double press. The name comes last because floor and
  // note were there before it as initial values.
  await expect(page.getByRole('status')).toHaveText('[{"floor":0,"note":"","name":"Óscar"}]')
  await expectStep(page, 'Todos los pasos están listos')
})

for (const width of [430, 1200])
  test(`by keyboard, ${width} wide: back and on again, with nothing lost`, async ({ page }) => {
    await page.setViewportSize({ width, height: 800 })
    await openSketch(page, 'steps', { dark: true })
    await page.getByLabel('Name').focus()
    await page.keyboard.type('Ada')
    await page.keyboard.press('Enter')
    await expectStep(page, 'Step 2 of 3: Floor')
    await expectAccessible(page)
    await page.getByRole('button', { name: 'Back' }).press('Enter')
    await expect(page.getByLabel('Name')).toHaveValue('Ada')
    await page.waitForTimeout(400)
    const next = page.getByRole('button', { name: 'Next' })
    await next.press('Enter')
    await expectStep(page, 'Step 2 of 3: Floor')
    // Focus stays on Next when the step changes, so the plain Enter below moves on.
    await expect(next).toBeFocused()
    await page.waitForTimeout(400)
    await page.keyboard.press('Enter')
    await page.getByLabel('Note').press('Enter')
    await expect(page.getByRole('status')).toHaveText('[{"floor":0,"note":"","name":"Ada"}]')
  })
