/*
 * Fills in the request form and the loose fields beside it, once by touch and once by keys, and
 * sets a time both ways. Choices are made in drawers, and the name of the button that opens one
 * tells what was chosen. The status line shows what was sent or set.
 */
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

// Months count from 0, so this is noon on March 15th, 2025. The calendars open in March and the
// clock starts at 12 PM on whatever day the tests run.
test.beforeEach(({ page }) => page.clock.setFixedTime(new Date(2025, 2, 15, 12)))

test('a request is filled in by touch, from drawers', async ({ page }) => {
  // Spanish comes from the components; the labels that the sketch passes in stay English.
  await openSketch(page, 'formFields', { spanish: true })
  const status = page.getByRole('status')
  const category = page.getByRole('button', { name: 'Category' })
  await category.tap()
  const list = page.getByRole('dialog', { name: 'Category' })
  await expect(list.getByText('Selecciona una')).toBeVisible()
  await expectAccessible(page)
  // Leaving without a choice is what the form finds fault with, not opening.
  await page.keyboard.press('Escape')
  await expect(page.getByText('What is it about?')).toBeVisible()
  await category.tap()
  await list.getByRole('radio', { name: 'Plumbing' }).tap()
  await expect(page.getByRole('button', { name: 'Category, Plumbing' })).toBeVisible()
  await expect(page.getByText('What is it about?')).toBeHidden()

  await page.getByRole('button', { name: 'Day', exact: true }).tap()
  const calendar = page.getByRole('dialog', { name: 'Seleccionar Fecha' })
  await expect(calendar.getByText('Mar', { exact: true }).first()).toBeVisible()
  await expectAccessible(page)
  // The name also fits the 15th and the 25th, but the 5th comes first.
  await calendar.getByRole('gridcell', { name: '5 de mar' }).first().tap()
  await expect(page.getByRole('button', { name: 'Day, 2025-03-05' })).toBeVisible()

  await page.getByRole('textbox', { name: 'Note' }).fill('The tap in the kitchen')
  // The text has 22 characters where 20 are allowed. It is kept whole, and the counter goes below
  // zero.
  await expect(page.getByText('-2', { exact: true })).toBeVisible()
  await expect(page.getByText('Make it shorter')).toBeVisible()
  await page.getByRole('textbox', { name: 'Note' }).fill('The tap')
  // The switch submits by itself, so Send is not pressed. Time and weekdays were left alone and
  // are missing from what is sent.
  await page.getByRole('checkbox', { name: 'Enter without me' }).tap()
  await expect(status).toContainText('{"access":true,"category":"plumbing","day":"2025-03-05","note":"The tap"}')
})

test('the keyboard alone chooses from a list, in a calendar and among buttons', async ({ page }) => {
  await openSketch(page, 'formFields', { dark: true })
  const status = page.getByRole('status')
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key)
  }
  await page.getByRole('button', { name: 'Category' }).press('Enter')
  await page.getByRole('radio', { name: 'Appliances' }).focus()
  // Two steps down from Appliances, past Doors and windows, is Heating. Space picks it, and the
  // focus returns to the button.
  await press('ArrowDown', 'ArrowDown', 'Space')
  await expect(page.getByRole('button', { name: 'Category, Heating' })).toBeFocused()

  // Without the exact match the group "Urgency in a list" would be found too.
  await page.getByRole('radiogroup', { name: 'Urgency', exact: true }).getByRole('radio', { name: 'Today' }).focus()
  await press('ArrowRight', 'Space')
  await expect(status).toContainText('7')
  // One in the group just used, one in the list that shares its state, and one in the locked
  // group, which is fixed at 7.
  await expect(page.getByRole('radio', { name: 'This week', checked: true })).toHaveCount(3)

  // A pattern, because the name grows by the date once one is chosen.
  const arrival = page.getByRole('button', { name: /^Arrival/ })
  await arrival.press('Enter')
  await page.getByRole('gridcell', { name: 'March 5th' }).press('Enter')
  await expect(arrival).toHaveAccessibleName('Arrival, 03/05/2025')
  await expect(status).toContainText('03/05/2025')
})

test('a time is set on the clock in a drawer, by touch or by keys alone', async ({ page }) => {
  await openSketch(page, 'formFields')
  const time = page.getByRole('button', { name: /^Time/ })
  const drawer = page.getByRole('dialog', { name: 'Time' })
  await time.tap()
  await drawer.getByRole('radio', { name: 'AM' }).tap()
  // Closing without OK has to drop the AM that was just tapped.
  await drawer.getByRole('button', { name: 'Close' }).tap()
  await expect(drawer).toBeHidden()
  await expect(time).toHaveAccessibleName('Time')

  // It starts from the clock on the wall again.
  await time.press('Enter')
  await expectAccessible(page)
  // From 12 one step back is 11, and Enter goes on to the minutes, where PageUp adds five. It ends
  // at 11:05 PM; a leftover from the first visit would make it AM.
  await drawer.getByRole('slider', { name: 'Hour' }).press('ArrowLeft')
  await page.keyboard.press('Enter')
  await drawer.getByRole('slider', { name: 'Minutes' }).press('PageUp')
  await drawer.getByRole('button', { name: 'OK' }).press('Enter')
  await expect(time).toHaveAccessibleName('Time, 11:05 PM')

  await page.getByRole('checkbox', { name: 'Wednesday' }).tap()
  await page.getByRole('checkbox', { name: 'Monday' }).tap()
  await expect(page.getByRole('checkbox', { name: 'Monday', checked: true })).toBeVisible()
})
