/*
 * Drives the filter bar of the sketch by touch and by keyboard. The helpers open the menu, find
 * options and read the state that the sketch prints as JSON, so a test can compare what the bar
 * shows with what it stores. Each test opens the sketch itself and builds on its own earlier
 * steps, so their order matters.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from '../e2e/expectAccessible'
import { button } from '../e2e/find'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

const menu = (page: Page) => page.getByRole('dialog')
/**
 * Without the exact match "Ada 1" would also find Ada 11 and Ada 16.
 */
const option = (page: Page, name: string) => page.getByRole('option', { name, exact: true })
/**
 * The menu can show a status of its own, such as "No results found"; the printed state is the last
 * one.
 */
const state = (page: Page) => page.getByRole('status').last()

/**
 * Leaves the menu open at the control of the chosen filter, so the caller has to fill it in and
 * close it.
 */
async function add(page: Page, label: string) {
  await button(page, 'Filters').tap()
  await menu(page).getByRole('button', { name: label }).tap()
}

const press = async (page: Page, ...keys: string[]) => {
  for (const key of keys) await page.keyboard.press(key)
}

// The wide run is also the dark one, so both colour schemes pass the accessibility checks.
for (const width of [360, 1200])
  test(`by touch, ${width} wide: a filter of each kind is added, changed and cleared`, async ({ page }) => {
    await page.setViewportSize({ width, height: 800 })
    await openSketch(page, 'filters', { dark: width > 600 })
    await add(page, 'Street')
    await expect(button(page, 'Apply')).toBeDisabled()
    await page.getByRole('textbox', { name: 'Street' }).fill('Harbour Road')
    await button(page, 'Apply').tap()
    await expect(menu(page)).toBeHidden()

    await add(page, 'Rooms')
    // The word is dropped and the number kept: the chip below reads "Rooms: 2.5".
    await page.getByRole('textbox', { name: 'Rooms' }).fill('2.5 rooms')
    await page.keyboard.press('Enter')
    await expect(menu(page)).toBeHidden()

    await add(page, 'Pets')
    await page.getByRole('checkbox', { name: 'Pets' }).tap()
    await expectAccessible(page)
    // The checkbox has taken effect by itself, without Apply; Escape only closes the menu.
    await press(page, 'Escape')

    await add(page, 'Floor')
    // Attic is disabled, and force keeps the tap from waiting until it is not. The tap must
    // neither pick it nor close the menu, since the next line still needs the list.
    await option(page, 'Attic').tap({ force: true })
    await option(page, 'First').tap()
    await expect(menu(page)).toBeHidden()

    await add(page, 'Visit')
    // The later day is tapped first, yet the chip has to read from the 10th to the 20th.
    for (const day of [/ 20th,/, / 10th,/]) await menu(page).getByRole('gridcell', { name: day }).first().tap()
    await press(page, 'Escape')
    await add(page, 'Order')
    await button(page, 'Newest first').tap()
    await expect(menu(page)).toBeHidden()

    const chips = ['Street: Harbour Road', 'Rooms: 2.5', 'Pets: Yes', 'Floor: First', 'Newest first']
    for (const name of chips) await expect(button(page, name)).toHaveCount(1)
    await expect(page.getByRole('button', { name: /^Visit: 10 \w+ - 20 / })).toHaveCount(1)
    await expectAccessible(page)

    await button(page, 'Street: Harbour Road').tap()
    await page.getByRole('textbox', { name: 'Street' }).fill('Mill Lane')
    await button(page, 'Apply').tap()
    await button(page, 'Clear Rooms').tap()
    await expect(button(page, 'Rooms: 2.5')).toHaveCount(0)
    await page.getByRole('textbox', { name: 'Unit' }).fill('12b')
    // A changed filter keeps its place: Street is still first, and Pets follows it now that Rooms
    // is gone. Unit was filled last and ends the list.
    await expect(state(page)).toContainText('[{"id":"street","value":"Mill Lane"},{"id":"pets"')
    await expect(state(page)).toContainText('{"id":"unit","value":"12b"}]')
    await button(page, 'Clear all').tap()
    await expect(state(page)).toHaveText('[]')
    // Unit stays in the bar without a value, because it is persistent.
    await expect(page.getByRole('textbox', { name: 'Unit' })).toHaveValue('')
    await expect(button(page, 'Clear all')).toHaveCount(0)
  })

test('residents are searched, read page after page, picked and taken away', async ({ page }) => {
  await openSketch(page, 'filters')
  await add(page, 'Residents')
  // Fifty residents come in pages of twenty, so Emil 50 is on the third. Each try scrolls to the
  // present end, which brings the next page, and the short timeout lets the tries follow quickly.
  await expect(async () => {
    await page.getByRole('listbox').evaluate((list) => (list.scrollTop = list.scrollHeight))
    await expect(option(page, 'Emil 50')).toBeVisible({ timeout: 100 })
  }).toPass()
  await option(page, 'Emil 50').tap()
  await page.getByRole('combobox').fill('ada')
  // One name in five is an Ada, which makes ten of fifty, and these fit on one page.
  await expect(page.getByRole('option')).toHaveCount(10)
  await option(page, 'Ada 6').tap()
  await option(page, 'Ada 11').tap()
  await expectAccessible(page)
  await button(page, 'View More').tap()
  await button(page, 'Remove Ada 6').tap()
  // Three were picked, and two are left once Ada 6 is gone.
  await expect(button(page, 'View More')).toHaveCount(0)
  await page.getByRole('combobox').fill('zzz')
  await expect(menu(page).getByRole('status')).toHaveText('No results found')
  // The sketch's search throws on this word.
  await page.getByRole('combobox').fill('offline')
  await expect(menu(page).getByRole('alert')).toHaveText('Error loading')
  await expect(button(page, 'Try again')).toBeVisible()
  await press(page, 'Escape')

  // A list that has been emptied stays until its menu closes.
  await button(page, 'Residents: Emil 50, Ada 11').tap()
  await button(page, 'Remove Emil 50').tap()
  await button(page, 'Remove Ada 11').tap()
  await expect(state(page)).toHaveText('[{"id":"residents","value":[]}]')
  await press(page, 'Escape')
  await expect(state(page)).toHaveText('[]')
})

test('the keyboard alone: the arrow keys pick, Escape closes, and the focus stays in the bar', async ({ page }) => {
  await openSketch(page, 'filters')
  await button(page, 'Filters').focus()
  await press(page, 'Enter')
  await menu(page).getByRole('button', { name: 'Residents' }).focus()
  await press(page, 'Enter')
  const search = page.getByRole('combobox')
  await expect(search).toBeFocused()
  await expect(page.getByRole('option').first()).toBeVisible()
  // Past two that can't be picked.
  await press(page, 'ArrowDown', 'ArrowDown', 'Enter')
  await expect(button(page, 'Remove Dina 4')).toBeVisible()
  // The arrow up skips Cleo 3 and Ben 2 again and lands on Ada 1. The chip names the two in the
  // order they were picked.
  await press(page, 'ArrowUp', 'Enter', 'Escape')
  await expect(menu(page)).toBeHidden()
  await expect(button(page, 'Filters')).toBeFocused()
  await expect(button(page, 'Residents: Dina 4, Ada 1')).toBeVisible()

  await press(page, 'Enter')
  await menu(page).getByRole('button', { name: 'Floor' }).focus()
  await press(page, 'Enter')
  await expect(button(page, 'Back')).toBeFocused()
  // Enter on Back returns to the list of filters, with the focus on the one just left.
  await press(page, 'Enter')
  await expect(menu(page).getByRole('button', { name: 'Floor' })).toBeFocused()
  await press(page, 'Enter', 'Tab')
  await expect(page.getByRole('listbox', { name: 'Floor' })).toBeFocused()
  // The first arrow reaches Ground, the second First.
  await press(page, 'ArrowDown', 'ArrowDown', 'Enter')
  await expect(menu(page)).toBeHidden()

  await button(page, 'Floor: First').focus()
  await press(page, 'Enter', 'Escape')
  await expect(button(page, 'Floor: First')).toBeFocused()
  // Tab goes on from the chip to the button that clears it. Both vanish with the filter, so the
  // focus has to find a new place.
  await press(page, 'Tab', 'Enter')
  await expect(button(page, 'Filters')).toBeFocused()
  await expect(state(page)).not.toContainText('floor')
  // Its options take a moment.
  await button(page, 'Building').focus()
  await press(page, 'Enter')
  await expect(page.getByRole('listbox', { name: 'Building' })).toBeFocused()
  // Mill has the value 0, which must count as a choice like any other number.
  await press(page, 'ArrowDown', 'Enter')
  await expect(button(page, 'Remove Mill')).toBeVisible()
})
