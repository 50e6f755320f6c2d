/*
 * Tries groups of radio buttons by touch and by keyboard, and measures the gaps between cards. The
 * status line holds half, length, room and what was sent, in that order, so one comparison also
 * shows that the other values didn't move.
 */
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test('a form gets the room that was tapped, and says so when there is none', async ({ page }) => {
  await openSketch(page, 'radios')
  const rooms = page.getByRole('radiogroup', { name: 'Where it is' })
  await page.getByRole('button', { name: 'Submit' }).tap()
  await expect(rooms).toHaveAccessibleDescription('Choose a room')

  await rooms.getByText('Attic').tap()
  await expect(rooms.getByRole('radio', { name: 'Attic' })).toBeChecked()
  // The error was the group's description; a choice brings back the plain 'Required'.
  await expect(rooms).toHaveAccessibleDescription('Required')
  await page.getByRole('button', { name: 'Submit' }).tap()
  await expect(page.getByRole('status')).toHaveText('[null,2,"living",{"room":"attic"}]')
})

test('the arrow keys lead through a group up to its ends, and the space bar chooses', async ({ page }) => {
  await openSketch(page, 'radios')
  const halves = page.getByRole('radiogroup', { name: 'Half of the day' })
  // Submit comes just before this group, so one Tab enters it. The first arrow reaches PM, and the
  // second stays there instead of going round to AM.
  await page.getByRole('button', { name: 'Submit' }).focus()
  for (const key of ['Tab', 'ArrowRight', 'ArrowRight']) await page.keyboard.press(key)
  await expect(halves.getByRole('radio', { name: 'PM' })).toBeFocused()
  // Moving the focus chooses nothing yet: the first value is still null.
  await expect(page.getByRole('status')).toHaveText('[null,2,"living",null]')
  await page.keyboard.press('Space')
  await expect(page.getByRole('status')).toHaveText('[12,2,"living",null]')

  // One stop for each group, at what is chosen; what can't be chosen is passed over.
  const lengths = page.getByRole('radiogroup', { name: 'How long' }).getByRole('radio')
  for (const key of ['Tab', 'Tab']) await page.keyboard.press(key) // The hint is read on the way.
  await expect(lengths.nth(1)).toBeFocused()
  // The third length is disabled, so the arrow has nowhere further to go.
  await page.keyboard.press('ArrowDown')
  await expect(lengths.nth(1)).toBeFocused()
  for (const key of ['ArrowUp', 'Enter']) await page.keyboard.press(key)
  await expect(page.getByRole('status')).toHaveText('[12,1,"living",null]')
})

test('large cards stand apart, also in a group of plain radio buttons', async ({ page }) => {
  await openSketch(page, 'radios')
  for (const name of ['How long', 'Closed large cards']) {
    const cards = page.getByRole('radiogroup', { name }).getByRole('radio')
    const [first, second] = [await cards.nth(0).boundingBox(), await cards.nth(1).boundingBox()]
    // The second card must start at least 8 below the bottom of the first. If it has no box, the
    // comparison fails.
    expect(second?.y).toBeGreaterThanOrEqual((first?.y ?? 0) + (first?.height ?? 0) + 8)
  }
})
