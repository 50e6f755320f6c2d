import type { Page } from '@playwright/test'
import { residents, units } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { buttonWith as button } from './find'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

/** What the phone answers from now on. */
const answer = (page: Page, answers: NonNullable<NonNullable<Window['phone']>['answers']>) =>
  page.evaluate((given) => void Object.assign(window.phone?.answers ?? {}, given), answers)

const raise = (page: Page, event: string, payload?: unknown) =>
  page.evaluate(([name, details]) => window.phone?.raise?.(name, details), [event, payload] as const)

const allowed = {
  'android.permission.BLUETOOTH_SCAN': 'granted',
  'android.permission.BLUETOOTH_CONNECT': 'granted',
} as const

/** Ana has a pass of each maker for her second apartment. */
async function openPasses(page: Page) {
  await openSignedIn(page, residents.ana)
  await button(page, `Apartment ${units.devices}`).click()
  await button(page, 'Access, tab').click()
  await button(page, /My Access/).click()
}

test('a pass leads past a missing permission and switched-off Bluetooth, and opens its door', async ({ page }) => {
  await openPasses(page)
  const allow = button(page, 'Tap to allow Bluetooth access')
  await expect(allow).toHaveCount(2)
  await expectAccessible(page)
  await allow.first().click()
  await expect(page.getByText(/You must grant .* in order to interact with device/)).toBeVisible()

  await answer(page, { permissions: allowed })
  await allow.first().click()
  await expect(page.getByText(/You must grant/)).toBeHidden()
  await expect(allow).toHaveCount(0)
  await button(page, 'Press to Enable').first().click()
  expect(await page.evaluate(() => window.phone?.asked?.at(-1)?.call)).toBe('accessControl.requestBleEnabled')
  await expectAccessible(page)
  await answer(page, { bluetooth: true })
  await raise(page, 'bluetooth', { enabled: true })

  await button(page, 'Tap to Unlock').press('Enter')
  await expect(page.getByText('Unlocking...').first()).toBeVisible()
  await expect(page.getByText('Failed to unlock.')).toBeVisible()
  await expect(button(page, 'Tap to Unlock')).toBeFocused()
  await expectAccessible(page)
  await answer(page, { saltoLock: 'opens' })
  await button(page, 'Retry').click()
  await expect(page.getByText('Unlocked!')).toBeVisible()
  await expect(page.getByText('Unlocked!')).toBeHidden()

  await expect(page.getByText('Hold near lock')).toHaveCount(1)
  await raise(page, 'waveLynx.inProgress')
  await expect(page.getByText('Unlocking...')).toBeVisible()
  await raise(page, 'waveLynx.complete')
  await expect(page.getByText('Unlocking...')).toBeHidden()
})

test('the dashboard shows a code once its eye is tapped, and leads to the others', async ({ page }) => {
  await openSignedIn(page, residents.ben)
  const codes = page.getByRole('group', { name: 'Access Codes' })
  await expect(codes.getByText('******').first()).toBeVisible()
  await codes.getByRole('button', { name: /^Access Code hidden/ }).press('Enter')
  await expect(codes.getByText('615382')).toBeVisible()
  await expect(codes.getByRole('button', { name: 'Resident Access Code: 6 1 5 3 8 2. ' })).toBeFocused()
  await expectAccessible(page)
  await codes.getByRole('button', { name: 'Community. ' }).press('Enter')
  await expect(page.getByRole('heading', { name: 'Community Access' })).toBeVisible()
})

test('a door opens from the dashboard, too', async ({ page }) => {
  await page.addInitScript(
    (permissions) => (window.phone = { answers: { permissions, bluetooth: true, saltoLock: 'opens' } }),
    allowed,
  )
  // The passes stand below many devices, and only what is near the window is drawn.
  await page.setViewportSize({ width: 390, height: 2400 })
  await openSignedIn(page, residents.ana)
  await button(page, `Apartment ${units.devices}`).click()
  await page.getByRole('group', { name: 'Access Pass' }).getByRole('button', { name: 'Tap to Unlock' }).click()
  await expect(page.getByText('Unlocked!')).toBeVisible()
  await expectAccessible(page)
})
