/*
 * Drives the room search in a browser by keyboard, by touch and through its pages of results. The
 * tests open the sketch afresh, enter by the same opener and find things by role. What was chosen
 * is read from the status line, which stands outside the dialog and so outlives it.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

const opener = (page: Page) => page.getByRole('button', { name: 'Search', exact: true })
const input = (page: Page) => page.getByRole('searchbox')
/**
 * The name has to begin with the label and a blank, so 'Kitchen 1' doesn't also match 'Kitchen 10'
 * or 'Kitchen 13'.
 */
const result = (page: Page, name: string) => page.getByRole('menuitem', { name: new RegExp(`^${name} `) })
const press = async (page: Page, ...keys: string[]) => {
  for (const key of keys) await page.keyboard.press(key)
}

test('the keyboard alone: a room is found, and whoever types on a result is back in the text', async ({ page }) => {
  await openSketch(page, 'omniSearch')
  await opener(page).focus()
  await press(page, 'Enter')
  await expect(input(page)).toBeFocused()
  await expect(result(page, 'Kitchen 1')).toBeVisible()
  await expectAccessible(page)
  // The first arrow leads from the text to row one, the second to row two, and the third back to
  // row one.
  await press(page, 'ArrowDown', 'ArrowDown', 'ArrowUp')
  await expect(result(page, 'Kitchen 1')).toBeFocused()
  await page.keyboard.type('hall')
  await expect(input(page)).toBeFocused()
  await expect(input(page)).toHaveValue('hall')
  // Halls are rooms 2, 5, 8 and so on up to 23, which makes 8. Waiting for that count keeps the
  // arrows below from walking through the old list.
  await expect(page.getByRole('menuitem')).toHaveCount(8)
  await press(page, 'ArrowDown', 'ArrowDown', 'Tab')
  await expect(input(page)).toBeFocused()
  await press(page, 'ArrowDown', 'ArrowDown', 'Enter')
  await expect(page.getByRole('dialog')).toBeHidden()
  await expect(page.getByRole('status')).toHaveText('Hall 5')
  await expect(opener(page)).toBeFocused()

  // Escape is tried from the text and from a row. Enter opens the dialog again because the focus
  // went back to the opener.
  for (const keys of [[], ['ArrowDown']]) {
    await press(page, 'Enter')
    await expect(result(page, 'Kitchen 1')).toBeVisible()
    await press(page, ...keys, 'Escape')
    await expect(page.getByRole('dialog')).toBeHidden()
    await expect(opener(page)).toBeFocused()
  }
})

test('the arrow keys lead on into the pages that follow', async ({ page }) => {
  await openSketch(page, 'omniSearch')
  await opener(page).tap()
  await expect(result(page, 'Kitchen 10')).toBeAttached()
  // The focus is awaited after each key, since rows 11 to 24 come with later pages and a quick run
  // of keys could get ahead of them.
  for (let row = 1; row <= 24; row++) {
    await press(page, 'ArrowDown')
    await expect(page.getByRole('menuitem').nth(row - 1)).toBeFocused()
  }
  // Room 24 is the last, so one more arrow stays on it.
  await press(page, 'ArrowDown')
  await expect(result(page, 'Bath 24')).toBeFocused()
})

test('by touch on a phone: a room is chosen, and a tap outside closes', async ({ page }) => {
  await page.setViewportSize({ width: 360, height: 740 })
  await openSketch(page, 'omniSearch', { dark: true })
  await opener(page).tap()
  await input(page).fill('zzz')
  await expect(page.getByText('No rooms')).toBeVisible()
  await expectAccessible(page)
  await page.getByRole('button', { name: 'clear value' }).tap()
  await result(page, 'Bath 3').tap()
  await expect(page.getByRole('status')).toHaveText('Bath 3')
  await opener(page).tap()
  await expect(result(page, 'Bath 3')).toBeVisible()
  // While the dialog is on its way in it takes no tap.
  await expect(async () => {
    // The short timeout below lets a tap that came too early be repeated.
    await page.touchscreen.tap(180, 720)
    await expect(page.getByRole('dialog')).toBeHidden({ timeout: 500 })
  }).toPass()
})
