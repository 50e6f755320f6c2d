/*
 * Follows a camera from its menu in Smart Home to the dashboard, on to its live view, and off the
 * dashboard again. The steps build on one another: the card must have been added before the
 * dashboard can show or remove it.
 */
import type { Page } from '@playwright/test'
import { residents } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

const openTab = (page: Page, name: string) => page.getByRole('button', { name: `${name}, tab` }).press('Enter')
/**
 * The same camera can stand on the dashboard and in Smart Home at once, so the hidden page's card
 * is filtered out.
 */
const card = (page: Page) => page.getByRole('group', { name: 'Balcony' }).filter({ visible: true })
/**
 * Waits for the battery level, which shows that the menu is open and filled, before choosing from
 * it.
 */
const choose = async (page: Page, option: string) => {
  await card(page).getByRole('button', { name: 'Balcony Menu' }).press('Enter')
  await expect(page.getByText('71% Battery')).toBeVisible()
  await page.getByRole('menuitem', { name: option }).press('Enter')
}

test('a camera comes to the dashboard by its menu, leads to its pictures, and leaves again', async ({
  page,
  platform,
}) => {
  await openSignedIn(page, residents.ben)
  await openTab(page, 'Smart Home')
  await choose(page, 'Add to Dashboard')
  await expect(page.getByText('Added to dashboard')).toBeVisible()

  await openTab(page, 'Dashboard')
  await expect(card(page).getByText('Online')).toBeVisible()
  await expectAccessible(page)
  // By itself, or with all cameras.
  const reads = () => platform.received({ on: 'GET /v1/ring/devices*' }).length
  // Counted before leaving, so that the poll detects a new reading after the return from the live
  // view.
  const before = reads()
  await card(page).getByRole('button', { name: 'Live View' }).press('Enter')
  await page.goBack()
  await expect.poll(reads).toBeGreaterThan(before)

  await choose(page, 'Remove from Dashboard')
  await expect(page.getByText('Removed from dashboard')).toBeVisible()
  await expect(card(page)).toBeHidden()
})
