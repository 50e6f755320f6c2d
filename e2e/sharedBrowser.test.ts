/*
 * Checks that the tabs of one browser share a session, whether one of them signs in, signs out or
 * renews its tokens. The pages come from one context and so have storage and cookies in common.
 */
import { residents } from '../local-platform'
import { button } from './find'
import { expect, test } from './flow'
import { signIn } from './signIn'

test('who signs in or out in one tab does so in the others', async ({ page, context, platform }) => {
  await page.goto('/')
  const others = [await context.newPage(), await context.newPage()]
  for (const other of others) {
    await other.goto('/')
    await expect(button(other, 'Sign In')).toBeVisible()
  }

  await signIn(page, residents.ana)
  for (const tab of [page, ...others]) await expect(button(tab, 'Apartment 204')).toBeVisible()

  // Who has no home can do nothing but leave.
  platform.addFault({ on: 'GET /v3/units', change: { records: [], total_records: 0 } })
  // The tab asks for its homes again and now gets an empty list. The fault must be cleared before
  // Ben signs in.
  await page.reload()
  await button(page, 'Log Out').click()
  for (const tab of [page, ...others]) await expect(button(tab, 'Sign In')).toBeVisible()

  platform.clearFaults()
  await signIn(page, residents.ben)
  for (const tab of [page, ...others]) await expect(button(tab, 'Skip')).toBeVisible()
})

test('tabs that start at once stay signed in, however slowly the platform renews their session', async ({
  page,
  context,
}) => {
  await page.goto('/')
  await signIn(page, residents.ana)
  await expect(button(page, 'Apartment 204')).toBeVisible()
  const other = await context.newPage()
  await other.goto('/')
  await expect(button(other, 'Apartment 204')).toBeVisible()

  await page.route('**/v1/tokens', async (route) => {
    const response = await route.fetch()
    // The platform has already answered by now; only the reply is held back, so that the other tab
    // starts during the renewal.
    await new Promise((resolve) => setTimeout(resolve, 6000))
    await route.fulfill({ response })
  })
  // Listening begins before the reload, and the other tab starts only after the request has been
  // seen.
  const isAsked = page.waitForRequest('**/v1/tokens')
  await page.reload()
  await isAsked
  await other.reload()
  for (const tab of [page, other]) await expect(button(tab, 'Apartment 204')).toBeVisible({ timeout: 15_000 })
})
