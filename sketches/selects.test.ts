/*
 * Drives the selects sketch by touch and by keyboard and checks accessible names, selected
 * options, focus and the JSON in the status. The tests start from the sketch's initial values, New
 * York, Kitchen with Living room, Emil 59 and Ground, so a change there breaks the expectations
 * here. Fields, search box and options are found through the three locators at the top.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

/**
 * Anchored at the start, because a field's accessible name is its label followed by the choice, as
 * in "City, Boston", and the choice varies.
 */
const field = (page: Page, name: string) => page.getByRole('button', { name: new RegExp(`^${name}`) })
const search = (page: Page) => page.getByRole('combobox')
const option = (page: Page, name: string) => page.getByRole('option', { name })

// The narrow run is light and the wide one dark, so two runs cover both widths and both looks.
for (const width of [360, 1200])
  test(`by touch, ${width} wide: a city is found, chosen and taken back`, async ({ page }) => {
    await page.setViewportSize({ width, height: 800 })
    await openSketch(page, 'selects', { dark: width > 600 })
    await field(page, 'City').tap()
    await expect(option(page, 'New York')).toHaveAttribute('aria-selected', 'true')
    await expect(page.getByRole('option')).toHaveCount(8)
    await expectAccessible(page)
    // The search forgives a missing letter: "bostn" leaves just one of the eight cities.
    await search(page).fill('bostn')
    await expect(page.getByRole('option')).toHaveCount(1)
    await option(page, 'Boston').tap()
    await expect(page.getByRole('dialog')).toBeHidden()
    await expect(field(page, 'City')).toHaveAccessibleName('City, Boston')

    await page.getByLabel('toggle menu').first().tap()
    // Boston is the current choice, so tapping it again clears the field, and the message of the
    // required rule appears.
    await option(page, 'Boston').tap()
    await expect(page.getByRole('dialog')).toBeHidden()
    await expect(page.getByText('Choose a city')).toBeVisible()
  })

test('by touch: rooms are chosen one after another, and taken away by their chips', async ({ page }) => {
  await openSketch(page, 'selects', { spanish: true })
  await field(page, 'Rooms').tap({ position: { x: 20, y: 60 } })
  await search(page).fill('bed')
  // The search is cleared first, since Hall, chosen below, does not contain "bed".
  await page.getByRole('button', { name: 'borrar' }).last().tap()
  await option(page, 'Guest bedroom').tap()
  await option(page, 'Storage').tap()
  await option(page, 'Hall').tap()
  await expectAccessible(page)
  await page.touchscreen.tap(20, 20)
  await expect(page.getByRole('dialog')).toBeHidden()
  await page.getByRole('button', { name: 'Quitar Storage' }).tap()
  await expect(page.getByRole('dialog')).toBeHidden()
  // The names stand in the order of choosing, not of the options: values 0 and 2 from the start,
  // then 4, 7 and 1, less 7 for Storage.
  await expect(field(page, 'Rooms')).toHaveAccessibleName('Rooms, Kitchen, Living room, Guest bedroom, Hall')
})

test('by touch: one host is found on the platform, then another', async ({ page }) => {
  await openSketch(page, 'selects')
  await expect(field(page, 'Host')).toHaveAccessibleName('Host, Emil 59')
  await field(page, 'Host').tap()
  // Dina 58 has index 57 and so arrives with the third page of twenty. One scroll to the end may
  // not load enough, so the block scrolls again until the row is visible.
  await expect(async () => {
    await page.getByRole('listbox').evaluate((list) => (list.scrollTop = list.scrollHeight))
    await expect(option(page, 'Dina 58')).toBeVisible({ timeout: 100 })
  }).toPass()
  await page.keyboard.press('Escape')
  for (const name of ['Cleo 33', 'Óscar 60']) {
    await field(page, 'Host').tap()
    await expect(search(page)).toBeFocused()
    await page.keyboard.type(name)
    // One resident matches the text; the other option is the current choice, which stays in the
    // list.
    await expect(page.getByRole('option')).toHaveCount(2)
    await option(page, name).tap()
    await expect(page.getByRole('dialog')).toBeHidden()
    await expect(field(page, 'Host')).toHaveAccessibleName(`Host, ${name}`)
  }
  await page.getByRole('button', { name: 'Send' }).tap()
  // Óscar 60 has the id r59, as ids count from 0 and names from 1.
  await expect(page.getByRole('status')).toContainText('"host":"r59"')
  await page.getByRole('button', { name: 'Reset' }).tap()
  await expect(field(page, 'Host')).toHaveAccessibleName('Host, Emil 59')

  // Without a choice the list has nothing else to show.
  await page.getByRole('button', { name: 'clear value' }).nth(2).tap()
  await expect(search(page)).toBeFocused()
  await page.keyboard.type('zzz')
  await expect(page.getByRole('status', { name: 'Host' })).toHaveText('No results found')
  await expectAccessible(page)
})

test('the keyboard alone: a city by the arrow keys, rooms added and taken away', async ({ page }) => {
  await openSketch(page, 'selects')
  const press = async (...keys: string[]) => {
    for (const key of keys) await page.keyboard.press(key)
  }
  await press('Tab', 'Enter')
  await expect(search(page)).toBeFocused()
  // From the first option back to the last.
  await press('ArrowUp')
  // The id joins index and value: Seattle is the last of eight, index 7. Focus stays in the search
  // while this attribute names the active option.
  await expect(search(page)).toHaveAttribute('aria-activedescendant', '7_seattle')
  // From index 7 the first press wraps to Austin, 0, and the second reaches Boston, 1.
  await press('ArrowDown', 'ArrowDown', 'Enter')
  await expect(field(page, 'City')).toHaveAccessibleName('City, Boston')
  await expect(field(page, 'City')).toBeFocused()

  await field(page, 'Rooms').focus()
  await press('Enter')
  await expect(search(page)).toBeFocused()
  // Backspace in the empty search takes away the last room, Living room; the arrows then end on
  // Hall, which Enter adds.
  await press('Backspace', 'ArrowDown', 'ArrowDown', 'Enter')
  await expect(option(page, 'Hall')).toHaveAttribute('aria-selected', 'true')
  await press('Escape')
  await expect(field(page, 'Rooms')).toBeFocused()
  await expect(field(page, 'Rooms')).toHaveAccessibleName('Rooms, Kitchen, Hall')
  // Tab goes from the field to the first chip's button, and Enter there removes Kitchen.
  await press('Tab', 'Enter')
  await expect(field(page, 'Rooms')).toHaveAccessibleName('Rooms, Hall')

  await field(page, 'Floor').focus()
  await press('Enter')
  // Without filtering there is no search box, so the list itself takes the focus.
  await expect(page.getByRole('listbox', { name: 'Floor' })).toBeFocused()
  await press('ArrowUp', 'Enter')
  await expect(field(page, 'Floor')).toHaveAccessibleName('Floor, Attic')
})

test('a form that is being sent takes no press, and a reset shows', async ({ page }) => {
  await openSketch(page, 'selects')
  await page.getByRole('button', { name: 'Remove Living room' }).tap()
  await page.getByRole('button', { name: 'Send' }).tap()
  for (const name of ['City', 'Rooms', 'Host']) await expect(field(page, name)).toBeDisabled()
  // Playwright would wait for a disabled element to become enabled; force sends the tap while the
  // form is still being sent.
  await page.getByRole('button', { name: 'Remove Kitchen' }).tap({ force: true })
  await field(page, 'City').tap({ force: true })
  // Living room, value 2, was removed before sending, so [0, 2] became [0].
  await expect(page.getByRole('status')).toHaveText('{"city":"new york","rooms":[0],"host":"r58","floor":0}')
  await expect(page.getByRole('dialog')).toBeHidden()
  await page.getByRole('button', { name: 'Reset' }).tap()
  await expect(field(page, 'Rooms')).toHaveAccessibleName('Rooms, Kitchen, Living room')
})

test('the list that a tap opens takes no second one until it stands still', async ({ page }) => {
  await openSketch(page, 'selects')
  // Started without await: it looks once a frame for a row that only the tap below brings up, so
  // awaiting it here would never end.
  const isHitAtFirst = page.evaluate(async () => {
    const findRow = () => document.querySelector('[role=option]')
    while (!findRow()) await new Promise(requestAnimationFrame)
    const { x, y, width, height } = findRow()?.getBoundingClientRect() ?? new DOMRect()
    // Asks what lies at the middle of the row as soon as the row exists. False means that a touch
    // there would not reach it.
    return findRow()?.contains(document.elementFromPoint(x + width / 2, y + height / 2))
  })
  await field(page, 'Floor').tap()
  expect(await isHitAtFirst).toBe(false)
  await option(page, 'Attic').tap()
  await expect(field(page, 'Floor')).toHaveAccessibleName('Floor, Attic')
})
