/*
 * These tests drive the confirmation sketch by touch and by keyboard, going through question,
 * answer and outcome. The first follows one button through a failed run and a second one that
 * works. The other answers by keys alone in Spanish, once with no and once with yes. Both read the
 * results from the sketch's status line.
 */
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test('an action that asks first runs once, and again after it failed', async ({ page }) => {
  await openSketch(page, 'confirmation')
  const button = page.getByRole('button', { name: 'Remove', exact: true })
  const question = page.getByRole('button', { name: 'Are you sure?' })
  const outcomes = page.getByRole('status')
  await button.tap()
  await question.tap()
  await expectAccessible(page)
  await expectAccessible(page)
  // Two clicks come right behind each other, well within the 500 ms the sketch waits before it
  // reports an outcome.
  await page.getByRole('button', { name: 'confirm' }).dblclick()
  await expect(question).toBeDisabled()
  await expect(page.getByRole('progressbar')).toBeVisible()
  await expect(outcomes).toHaveText('Failed')
  await button.tap()
  await page.getByRole('button', { name: 'confirm' }).tap()
  // Outcomes are appended, so the earlier failure stays in front of the new result.
  await expect(outcomes).toHaveText('Failed, Removed')
})

test('the keyboard answers in Spanish and keeps its place', async ({ page }) => {
  await openSketch(page, 'confirmation', { spanish: true, dark: true })
  const button = page.getByRole('button', { name: 'Eliminar', exact: true })
  await page.keyboard.press('Tab')
  // From the opened question it takes two Tabs to the refusal and one to the consent. Each round
  // starts on the button again, which proves that cancelling gave the focus back.
  for (const [steps, answer] of [
    [2, 'cancelar'],
    [1, 'confirmar'],
  ] as const) {
    await expect(button).toBeFocused()
    await page.keyboard.press('Enter')
    for (let step = 0; step < steps; step++) await page.keyboard.press('Tab')
    await expect(page.getByRole('button', { name: answer })).toBeFocused()
    await expectAccessible(page)
    await page.keyboard.press('Enter')
  }
  await expect(page.getByRole('status')).toHaveText('Error')
  await expect(button).toBeFocused()
  await page.keyboard.press('Enter')
  await expectAccessible(page)
})
