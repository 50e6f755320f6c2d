/*
 * Walks through the app's tour in a browser, first as a new resident meets it right after signing
 * in, then reopened from the account's About page. Both tests use the same resident and check
 * accessibility on the way. The second also reads from localStorage which sections count as
 * viewed.
 */
import { residents } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { expect, test } from './flow'
import { openSignedIn, signIn } from './signIn'

test('a new resident sees every section of the tour, and is then at home', async ({ page }) => {
  test.slow()
  await page.goto('/')
  await signIn(page, residents.ben)
  await expect(page.getByRole('button', { name: 'Skip' })).toBeVisible()
  await expect(page.getByRole('heading', { level: 1 })).toHaveAccessibleName('Habitra Resident')
  const sections = [
    [/^Dashboard/, 'Customizable widgets'],
    [/^Smart Home/, 'Community Preset Schedule'],
    [/^Access/, 'Frictionless guest access'],
    [/^Community/, 'Never miss a beat'],
    [/^Habitra Privacy/, 'What we collect & why'],
    [/^What if I need help/, 'Contact your Community for:'],
  ] as const
  for (const [card, heading] of sections) {
    await page.getByRole('button', { name: card }).click()
    await expect(page.getByRole('heading', { name: heading })).toBeVisible()
    await expectAccessible(page)
    await page.getByRole('button', { name: 'Navigate back' }).click()
    // The card's own pattern is reused, so /^Access/ becomes ^Access.*Viewed$ and the same button
    // has to carry the mark once its section was opened.
    await expect(page.getByRole('button', { name: new RegExp(`${card.source}.*Viewed$`) })).toBeVisible()
  }
  await page.getByRole('button', { name: 'Done' }).click()
  await expect(page.getByRole('button', { name: 'Account Settings' })).toBeVisible()
})

test('the account opens the tour again', async ({ page }) => {
  // An init script runs before the page's own scripts, so the flag is there at the first load; it
  // has to be registered before the sign-in opens the app.
  await page.addInitScript(() => localStorage.setItem('hideTfaDialog', 'true'))
  await openSignedIn(page, residents.ben)
  await page.getByRole('button', { name: 'Account Settings' }).click()
  await page.getByRole('link', { name: 'About' }).click()
  await page.getByRole('link', { name: 'Privacy Policy' }).click()
  await page.getByRole('button', { name: 'Navigate back' }).click()
  await page.getByRole('link', { name: 'App Tour' }).click()
  await expect(page.getByRole('button', { name: /^Smart Home/ })).toBeVisible()
  await expectAccessible(page)
  await page.getByRole('button', { name: /^Smart Home/ }).click()
  await expect(page.getByRole('heading', { name: 'Voice Control' })).toBeVisible()
  // Privacy was opened by its link on the About page, not by its card, and still counts as viewed.
  // Help was not opened in this test.
  const viewed = await page.evaluate(() => JSON.parse(localStorage.tourItemsViewed))
  expect(viewed).toMatchObject({ Privacy: true, SmartHome: true, Help: false })
})
