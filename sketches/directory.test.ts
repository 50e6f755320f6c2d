/*
 * These tests go through a directory of a thousand contacts by letter, by keyboard and by search.
 * Each first loads the full list, as the sketch starts with a few names. The status line tells who
 * has been chosen.
 */
import type { Page } from '@playwright/test'
import { expectAccessible } from '../e2e/expectAccessible'
import { expect, test } from '../e2e/flow'
import { hasWholeRing } from '../e2e/hasWholeRing'
import { openSketch, type SketchLook } from '../e2e/openSketch'

async function openDirectory(page: Page, look?: SketchLook) {
  await openSketch(page, 'directory', look)
  await page.getByRole('button', { name: 'All thousand' }).tap()
}

const chosen = (page: Page) => page.getByRole('status')

test('each letter leads to its own names', async ({ page }) => {
  await openDirectory(page)
  const letters = page.getByRole('group', { name: 'Initials' }).getByRole('button')
  const titles = await letters.allTextContents()
  // The names begin with A to T and Z. Óscar counts under O, and a name that starts with a digit
  // goes under the hash sign.
  expect(titles.join('')).toBe('ABCDEFGHIJKLMNOPQRSTZ#')
  // A set keeps equal heights once, so a single member at the end means that all headings from A
  // to S stopped at the same height. The hash sign sorts before T and therefore has to be excluded
  // by name.
  const tops = new Set<number | undefined>()
  for (const [index, title] of titles.entries()) {
    await letters.nth(index).tap()
    const heading = page.getByRole('heading', { name: title, exact: true })
    await expect(heading).toBeInViewport()
    // The last names have no others below them that could let them up to the top.
    if (title < 'T' && title !== '#') tops.add((await heading.boundingBox())?.y)
  }
  expect(tops.size).toBe(1)
  await page.getByText('24h Plumber').tap()
  await expect(chosen(page)).toHaveText('24h Plumber')
})

test('the keyboard alone goes by a letter to its names and chooses one', async ({ page }) => {
  await openDirectory(page, { spanish: true })
  await page.getByRole('button', { name: 'All thousand' }).focus()
  // The first Tab reaches A, so the fifteenth reaches O.
  for (let letter = 0; letter < 15; letter++) await page.keyboard.press('Tab')
  expect(await hasWholeRing(page)).toBe(true)
  await page.keyboard.press('Enter')
  await expect(page.getByRole('heading', { name: 'O', exact: true })).toBeFocused()
  // The heading took the focus, so one Tab leads to the first name below it.
  await page.keyboard.press('Tab')
  await page.keyboard.press('Space')
  await expect(chosen(page)).toHaveText('Olga Abad 1')
})

test('a search without the accent finds him under his letter', async ({ page }) => {
  await openDirectory(page, { dark: true })
  const search = page.getByRole('searchbox', { name: 'Search' })
  // Scrolls far down first, so the search has to bring its result into view from there.
  await page.getByRole('button', { name: 'T', exact: true }).tap()
  await search.fill('oscar')
  await expect(page.getByRole('checkbox', { name: 'Óscar Ruiz' })).toBeInViewport()
  await expect(page.getByRole('heading', { name: 'O', exact: true })).toBeVisible()
  await search.fill('xyxyxy')
  await expect(page.getByRole('heading', { name: 'No Contacts Found' })).toBeVisible()
  await expectAccessible(page)
  await page.getByRole('button', { name: 'clear value' }).tap()
  await expect(page.getByRole('checkbox', { name: 'Ana Abad 1' })).toBeVisible()
})
