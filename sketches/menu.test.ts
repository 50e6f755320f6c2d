/*
 * Works the two menus of the menu sketch by touch and by keyboard. An option either acts, which
 * closes the menu and writes its label to the status text, or opens a panel with a Back button.
 * Focus carries from one key to the next in the keyboard test, so a press added or removed shifts
 * what the later ones reach.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from '../e2e/expectAccessible'
import { button } from '../e2e/find'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

const option = (page: Page, name: string) => page.getByRole('menuitem', { name })
const press = async (page: Page, ...keys: string[]) => {
  // One key at a time, since each acts on the focus the last one left.
  for (const key of keys) await page.keyboard.press(key)
}

test('by touch: an option acts once the menu has gone, or shows what it holds', async ({ page }) => {
  await openSketch(page, 'menu', { dark: true })
  await button(page, 'Door').tap()
  await expectAccessible(page)
  await option(page, 'Rename').tap()
  await expect(page.getByRole('group', { name: 'New name' })).toBeVisible()
  await expectAccessible(page)
  await button(page, 'Back').tap()
  await option(page, 'Remove').tap()
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(page.getByRole('status')).toHaveText('Remove')
  await button(page, 'Home').tap()
  await expectAccessible(page)
})

test('the keyboard alone goes through the options, across sections, and back to the button', async ({ page }) => {
  await openSketch(page, 'menu')
  await button(page, 'Home').focus()
  await press(page, 'Enter')
  // Options and sections make two lists with the same name, hence first and last.
  const lists = page.getByRole('menu', { name: 'Home' })
  await expect(lists.first()).toBeFocused()
  // From the end of one list on to the next, and to what follows.
  await press(page, 'ArrowDown', 'Tab')
  await expect(lists.last()).toBeFocused()
  await press(page, 'ArrowUp')
  await expect(option(page, 'Packages')).toBeFocused()
  await press(page, 'Tab')
  await expect(button(page, 'All rooms')).toBeFocused()
  await press(page, 'Shift+Tab', 'ArrowUp', 'ArrowDown')
  await expect(option(page, 'All on')).toBeFocused()
  // Tab goes option by option too: from All on to All off, to Packages, and one back to All off.
  await press(page, 'Tab', 'Tab', 'Shift+Tab')
  await expect(option(page, 'All off')).toBeFocused()
  await press(page, 'Enter')
  await expect(page.getByRole('status')).toHaveText('All off')
  await expect(button(page, 'Home')).toBeFocused()

  await button(page, 'Door').focus()
  // A list that is alone begins again.
  await press(page, 'Enter', 'ArrowUp', 'Tab')
  // ArrowUp went to Remove, the last option, and Tab came round to Unlock.
  await expect(option(page, 'Unlock')).toBeFocused()
  await press(page, 'ArrowDown', 'Enter')
  await expect(button(page, 'Back')).toBeFocused()
  // In a text the key is for the text.
  await press(page, 'Tab', 'End', 'Backspace')
  await expect(page.getByRole('textbox', { name: 'Name' })).toHaveValue('Hal')
  // Backspace in the field cut Hall to Hal; on the Back button it leaves the panel.
  await press(page, 'Shift+Tab', 'Backspace')
  await expect(page.getByRole('menu', { name: 'Door' })).toBeFocused()
  await press(page, 'ArrowDown', 'Escape')
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(button(page, 'Door')).toBeFocused()
})
