/*
 * Raises the heat setpoint by keyboard, before and after switching on emergency heat, and checks
 * the card's text.
 */
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

test('the keyboard sets a thermostat, and starts emergency heat', async ({ page }) => {
  await openSketch(page, 'thermostat')
  const card = page.getByTestId('chip').first()
  const press = async (name: string) => {
    // Exact, because "Heat" would otherwise match "increment heat setpoint" as well.
    await page.getByRole('button', { name, exact: true }).first().focus()
    await page.keyboard.press('Enter')
  }
  await press('Mode')
  await press('Heat')
  await press('increment heat setpoint')
  await expect(page.getByText('69°F').first()).toBeVisible()
  await press('Options')
  await page.getByRole('menuitem', { name: 'Enable Emergency Heat' }).press('Enter')
  await expect(page.getByRole('menu')).toHaveCount(0)
  await press('increment heat setpoint')
  await press('increment heat setpoint')
  await press('increment heat setpoint')
  // The first press took 68 to 69; three more make 72.
  await expect(card).toHaveText('Emergency Heating to 72°F')
  await expectAccessible(page)
})
