/*
 * Tests the groups of segments by touch and by keyboard. The status line prints the mode and the
 * half of the day as a JSON pair, which shows what was chosen and that the other value was left
 * alone.
 */
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test('one segment of a group is chosen by touch, and none of a disabled group', async ({ page }) => {
  await openSketch(page, 'choices')
  // Without "exact", the name would also match the groups "Mode in a form" and "Locked mode".
  const modes = page.getByRole('radiogroup', { name: 'Mode', exact: true })
  await expect(modes.getByRole('radio', { checked: true })).toHaveCount(0)
  await modes.getByRole('radio', { name: 'Off' }).tap()
  await expect(page.getByRole('status')).toHaveText('[0,"am"]')
  await expect(modes.getByRole('radio', { checked: true })).toHaveAccessibleName('Off')

  const locked = page.getByRole('radiogroup', { name: 'Locked mode' }).getByRole('radio', { name: 'Heat' })
  await locked.tap({ force: true })
  await locked.press('Space')
  await expect(page.getByRole('status')).toHaveText('[0,"am"]')
})

test('the arrow keys lead through a group and the space bar chooses', async ({ page }) => {
  await openSketch(page, 'choices')
  // Tab lands on Heat, and two steps left wrap round past Off to Cool. Moving the focus chooses
  // nothing yet.
  for (const key of ['Tab', 'ArrowLeft', 'ArrowLeft']) await page.keyboard.press(key)
  await expect(page.getByRole('status')).toHaveText('[null,"am"]')
  await page.keyboard.press('Space')
  await expect(page.getByRole('status')).toHaveText('["cool","am"]')
  // One stop for each group, at what is chosen.
  for (const key of ['Tab', 'ArrowRight', 'Enter']) await page.keyboard.press(key)
  await expect(page.getByRole('status')).toHaveText('["cool","pm"]')
  await page.keyboard.press('Shift+Tab')
  // Going back leads to the chosen segment, not to the group's first.
  await expect(page.getByRole('radio', { name: 'Cool' }).first()).toBeFocused()
})
