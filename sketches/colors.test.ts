/*
 * Tests the colour picker on its own and within form fields, by touch and by keyboard. The bare
 * picker is read from the status line as hue, saturation and brightness, the fields from their
 * accessible names, which end in the hex value. Touch positions that depend on an element's width
 * are worked out from its measured box.
 */
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { hasWholeRing } from '../e2e/hasWholeRing'
import { openSketch } from '../e2e/openSketch'

test('a colour is chosen by finger', async ({ page }) => {
  await openSketch(page, 'colors')
  const chosen = page.getByRole('status')
  const pad = page.getByRole('slider', { name: 'Saturation' })
  const { width = 0, height = 0 } = (await pad.boundingBox()) ?? {}
  // Saturation grows to the right and brightness upwards, so this point means 25 and 50, while the
  // hue stays at 200.
  await pad.tap({ position: { x: width / 4, y: height / 2 } })
  await expect(chosen).toHaveText('200 25 50')
  await page.getByRole('slider', { name: 'Hue' }).tap({ position: { x: width / 2, y: 20 } })
  await expect(chosen).toHaveText('180 25 50')
  await page.getByRole('menuitem', { name: 'White' }).tap()
  await expect(chosen).toHaveText('0 0 100')
})

test('a colour is chosen by keyboard, and named in Spanish', async ({ page }) => {
  await openSketch(page, 'colors', { spanish: true, dark: true })
  const chosen = page.getByRole('status')
  await page.keyboard.press('Tab')
  // The arrows only move the focus, and these four cancel each other out, so it ends on the swatch
  // where Tab put it.
  for (const key of ['ArrowRight', 'ArrowDown', 'ArrowUp', 'ArrowLeft']) await page.keyboard.press(key)
  await expect(page.getByRole('menuitem', { name: 'Principal' })).toBeFocused()

  await page.keyboard.press('Tab')
  // One step up and one to the left turn the initial brightness of 80 into 81 and the saturation
  // of 60 into 59.
  await page.keyboard.press('ArrowUp')
  await page.keyboard.press('ArrowLeft')
  await expect(page.getByRole('slider', { name: 'Saturación' })).toHaveAttribute('aria-valuetext', /59 %, brillo 81 %/)
  await page.keyboard.press('Tab')
  // The scale ends at 359, as a hue of 360 is the same as 0.
  await page.keyboard.press('End')
  await expect(chosen).toHaveText('359 59 81')
  await expectAccessible(page)
})

test('a colour field keeps what its picker knows, and follows the form', async ({ page }) => {
  await openSketch(page, 'colors')
  const lamp = page.getByRole('button', { name: /^Lamp/ })
  const picker = page.getByRole('dialog', { name: 'Lamp' })
  const hue = picker.getByRole('slider', { name: 'Hue' })
  // A touch on the shown colour is one on the field.
  const { width = 0 } = (await lamp.boundingBox()) ?? {}
  await lamp.tap({ position: { x: width - 28, y: 28 } })
  // The lamp's #fc0 has red 255, green 204 and no blue, so its hue is 60 × 204 / 255 = 48.
  await expect(hue).toHaveAttribute('aria-valuenow', '48')
  await expectAccessible(page)
  // A gray has no hue of its own.
  await picker.getByRole('slider', { name: 'Saturation' }).tap({ position: { x: 0, y: 100 } })
  // The pattern asks for three equal pairs of digits, as in #808080.
  await expect(lamp).toHaveAccessibleName(/#(\w\w)\1\1/)
  // The gray in the form no longer tells the hue, so the picker must remember it.
  await expect(hue).toHaveAttribute('aria-valuenow', '48')
  await page.touchscreen.tap(20, 20)

  await page.getByRole('button', { name: 'clear value' }).tap()
  await expect(lamp).toHaveAccessibleName('Lamp')
  // A cleared field has no colour to work out a hue from either.
  await expect(hue).toHaveAttribute('aria-valuenow', '48')
  await picker.getByRole('menuitem', { name: 'Bright Blue' }).tap()
  await expect(picker).toBeHidden()
  // Bright Blue has given the picker another hue, so the 48 expected next has to come from the
  // lamp's initial value.
  await page.getByRole('button', { name: 'Reset' }).tap()
  await lamp.tap()
  await expect(hue).toHaveAttribute('aria-valuenow', '48')
})

test('the keyboard alone chooses a colour for the form, which asks for one', async ({ page }) => {
  await openSketch(page, 'colors', { spanish: true, dark: true })
  const wall = page.getByRole('button', { name: /^Wall/ })
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key)
  }
  await wall.focus()
  // Held for longer, the key that opens the picker chooses nothing in it.
  const primary = page.getByRole('dialog').getByRole('menuitem', { name: 'Principal' })
  await page.keyboard.down('Enter')
  await expect(primary).toBeFocused()
  // Playwright sends a second press without a release as a repeat, just as a held key does.
  await page.keyboard.down('Enter')
  await page.keyboard.up('Enter')
  await expect(primary).toBeFocused()
  await press('Escape')
  // Leaving the picker without a choice is enough to bring up the message of the required field.
  await expect(page.getByText('Please choose a color')).toBeVisible()
  await expect(wall).toBeFocused()
  // Opens the picker again, passes from the swatches over the saturation to the hue and moves it
  // to its end, where a focus ring is most easily cut off.
  await press('Enter', 'Tab', 'Tab', 'End')
  expect(await hasWholeRing(page)).toBe(true)
  // Goes back to the swatches, where one step left reaches white. Choosing it closes the picker
  // and returns the focus to the field.
  await press('Shift+Tab', 'Shift+Tab', 'ArrowLeft', 'Enter')
  await expect(wall).toHaveAccessibleName('Wall, #ffffff')
  await expect(wall).toBeFocused()
  await expect(page.getByText('Please choose a color')).toBeHidden()
  await expect(page.getByRole('button', { name: 'Door, #336699' })).toBeDisabled()
  await page.getByRole('button', { name: 'Save' }).press('Enter')
  // The wall comes last because it had no initial value, and the disabled door is sent along with
  // the others.
  await expect(page.getByText('{"lamp":"#fc0","door":"#336699","wall":"#ffffff"}')).toBeVisible()
})
