import type { Page } from '@playwright/test'
import { residents, units, type Platform } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

test.use({ expectedErrors: [/status of 500/], permissions: ['clipboard-read', 'clipboard-write'] })

async function openPackages(page: Page) {
  await openSignedIn(page, residents.ben)
  await page.getByRole('button', { name: /^Community, tab/ }).click()
  await page.getByRole('tab', { name: 'Packages' }).click()
}

const homeOf = (platform: Platform) => platform.world.units.find(({ id }) => id === units.everything)

test('a resident sees what waits at the desk, copies its number, writes to the desk and finds it in the history', async ({
  page,
  platform,
}) => {
  const button = (name: string | RegExp) => page.getByRole('button', { name })
  await openPackages(page)
  await expect(page.getByText('Handheld box')).toBeVisible()
  await expectAccessible(page)
  await button('Press for package details').click()
  // A screen reader hears which one, though that is read only now.
  await expect(page.getByRole('main', { name: 'P-7002' })).toBeFocused()
  await expect
    .poll(() => platform.received({ on: 'PUT /v1/resident-notifications/mark-read' }).at(-1)?.body)
    .toMatchObject({ custom_data: { package_id: [homeOf(platform)?.packages[0]?.id] } })
  await expectAccessible(page)
  await button('Copy').click()
  await expect(page.getByText('Copied To clipboard')).toBeVisible()
  expect(await page.evaluate(() => navigator.clipboard.readText())).toBe('1Z999AA10123456784')

  platform.addFault({ on: 'POST /v2/units/*/packages/*/comments', status: 500, times: 1 })
  await page.getByLabel(/Add Comment/).fill('I come at six.')
  await button('Submit').click()
  await expect(page.getByText('Error sending package comment')).toBeVisible()
  await button('Dismiss').press('Enter')
  await expect(button('Submit')).toBeFocused()
  await button(/^Back/).click()
  await expect(page.getByText("You haven't submitted your comment")).toBeVisible()
  await button('No').click()
  await button('Submit').click()
  await expect(page.getByText('I come at six.')).toHaveCount(1)
  await button(/^Back/).click()

  const parcel = homeOf(platform)?.packages[0]
  Object.assign(parcel ?? {}, { status: 'released', completed_at: new Date().toISOString() })
  await page.reload()
  await button(/^Community, tab/).click()
  await page.getByRole('tab', { name: 'Packages' }).click()
  await expect(page.getByText('You don’t have any packages at this time')).toBeVisible()
  await page.getByRole('link', { name: 'package history' }).click()
  await expect(button('Press for package details')).toHaveCount(2)

  // With large letters the state makes room for the words beside it.
  await page.setViewportSize({ width: 277, height: 585 })
  await button('Press for package details').last().click()
  const [state, date] = await Promise.all(
    ['Picked Up', 'Delivered On'].map((text) => page.getByText(text).last().boundingBox()),
  )
  expect(date?.y).toBeGreaterThan((state?.y ?? 0) + (state?.height ?? 0))
})

test('what waits is found behind pages of what was picked up, and its photo fills the screen', async ({
  page,
  platform,
}) => {
  const home = homeOf(platform)
  const [waiting, pickedUp] = home?.packages ?? []
  if (!home || !waiting || !pickedUp) throw new Error('The home has no packages')
  const [amenity] = home.property.amenities
  const url = amenity?.media_urls[0]?.fullUrl ?? ''
  const photos = [{ thumbnail: { url }, full: { url } }]
  const others = Array.from({ length: 250 }, (_, index) => ({ ...pickedUp, id: 8000 + index }))
  home.packages = [waiting, ...others, { ...waiting, id: 9000, description: 'Below the stairs', photos }]

  await openPackages(page)
  await expect(page.getByText('Below the stairs')).toBeVisible()
  await page.getByRole('button', { name: 'Press for package details' }).last().click()
  const photo = page.getByRole('button', { name: 'Photo of the package' })
  await photo.press('Enter')
  await expect(photo).toBeHidden()
  await expectAccessible(page)
  await page.keyboard.press('Escape')
  await expect(photo).toBeFocused()
})
