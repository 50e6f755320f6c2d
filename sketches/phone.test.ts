/*
 * Types, pastes and fills in phone numbers, picks a country by keyboard and edits in the middle of
 * a number. The first two tests send the form and read the status line, where the values stand in
 * the order guest, owner, office; a pattern that starts with ^ therefore looks at the guest's
 * number. The last test sends nothing and reads the fields themselves.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

const told = (page: Page) => page.getByRole('status')
const send = (page: Page, name = 'Send') => page.getByRole('button', { name }).click()

test('a number arrives with its calling code, however it gets into the field', async ({ page, context }) => {
  await context.grantPermissions(['clipboard-read', 'clipboard-write'])
  await openSketch(page, 'phone')
  const guest = page.getByRole('textbox', { name: 'Guest' })
  // Other fields have a button of the same name; the guest's comes first in the form.
  const country = page.getByRole('button', { name: 'Change country code?' }).first()
  await send(page)
  await expect(page.getByText('Who gets the code?')).toBeVisible()

  await guest.pressSequentially('2015550123')
  await send(page)
  // The owner's ten bare digits arrive with +1 in front, while the disabled office keeps the
  // unspaced text it began with. The front desk was left alone and adds nothing.
  await expect(told(page)).toHaveText('+1 201 555 0123, +1 201 555 0123, +442079460958')

  await page.evaluate(() => navigator.clipboard.writeText('+44 20 7946 0958'))
  // Selecting all first makes the paste replace the old number. Its +44 then moves to the country
  // button, and the field keeps the rest.
  await guest.press('Control+a')
  await guest.press('Control+v')
  await expect(country).toHaveAccessibleName('Change country code? United Kingdom')
  await expect(guest).toHaveValue('20 7946 0958')
  await send(page)
  await expect(told(page)).toHaveText(/^\+44 20 7946 0958,/)

  await guest.fill('+34 612 34 56 78') // As a browser fills in: without a key.
  await expect(country).toHaveAccessibleName('Change country code? Spain')
  await send(page)
  await expect(told(page)).toHaveText(/^\+34 612 34 56 78,/)
})

test('the keyboard alone finds a country by its name', async ({ page }) => {
  await openSketch(page, 'phone', { spanish: true, dark: true })
  const country = page.getByRole('button', { name: '¿Cambiar el código de país?' }).first()
  await country.focus()
  await page.keyboard.press('Enter')
  await expect(page.getByText('Selecciona un país')).toBeFocused()
  await expect(page.getByRole('radio', { name: 'Estados Unidos +1' })).toBeChecked()
  await expectAccessible(page)
  // The Tabs lead past the search text to the checked country, and the arrow to the one below it.
  // The two keys further down go the same way back, so that typing lands in the search.
  for (const key of ['Tab', 'Tab', 'ArrowDown']) await page.keyboard.press(key)
  await expect(page.getByRole('radio', { name: 'Reino Unido +44' })).toBeFocused()
  for (const key of ['ArrowUp', 'Shift+Tab']) await page.keyboard.press(key)
  // The name is found without its accent.
  await page.keyboard.type('mexico')
  await page.keyboard.press('Tab')
  await page.keyboard.press('Tab')
  await expect(page.getByRole('radio', { name: 'México +52' })).toBeFocused()
  await page.keyboard.press('Space')
  await expect(country).toBeFocused()
  await expect(country).toHaveAccessibleName('¿Cambiar el código de país? México')
  await page.keyboard.press('Tab')
  await page.keyboard.type('5512345678')
  // Enter in the number field sends the form, and the focus stays there.
  await page.keyboard.press('Enter')
  await expect(told(page)).toHaveText(/^\+52 55 1234 5678,/)
  await expect(page.getByRole('textbox', { name: 'Guest' })).toBeFocused()
})

test('the caret stays where a number is mended', async ({ page }) => {
  await openSketch(page, 'phone')
  const desk = page.getByRole('textbox', { name: 'Front desk' })
  await expect(desk).toBeEditable() // Once it has loaded.
  await desk.pressSequentially('201555013')
  await expect(desk).toHaveValue('(201) 555-013')
  // With the caret before the last 3, a 2 makes the ten digits 2015550123. Two Backspaces then
  // take the 2 and the 1, and 98 goes in before the 3. A caret that jumped to the end would give
  // another number.
  await desk.press('ArrowLeft')
  await desk.press('2')
  await expect(desk).toHaveValue('+1 201 555 0123')
  await desk.press('Backspace')
  await desk.press('Backspace')
  await desk.pressSequentially('98')
  await expect(desk).toHaveValue('+1 201 555 0983')

  const owner = page.getByRole('textbox', { name: 'Owner' })
  await owner.focus()
  // Position 4 is just after the blank in '201 555 0123'. The second Backspace takes the 1, and
  // the 9 fills its place.
  await owner.evaluate((input: HTMLInputElement) => input.setSelectionRange(4, 4))
  for (const key of ['Backspace', 'Backspace', '9']) await owner.press(key) // The blank comes back.
  await expect(owner).toHaveValue('209 555 0123')
})
