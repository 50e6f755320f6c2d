import type { Page } from '@playwright/test'
import { residents, units } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { button, link } from './find'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

const { ben } = residents
const REFRESH = 'POST /v1/tokens'

test.use({
  expectedErrors: [/status of 4\d\d|ERR_|uncaught error being reported|plays the remote configuration/],
  permissions: ['clipboard-read', 'clipboard-write'],
})

const checkbox = (page: Page, name: string) => page.getByRole('checkbox', { name, exact: true })
const stored = (page: Page, key: string) => page.evaluate((name) => localStorage.getItem(name), key)
const copied = (page: Page) => page.evaluate(() => navigator.clipboard.readText())

async function openAccount(page: Page) {
  await page.addInitScript(() => {
    localStorage.setItem('hideTfaDialog', 'true')
    localStorage.setItem('debugMenuEnabled', 'true')
  })
  await openSignedIn(page, ben)
  await button(page, 'Account Settings').click()
}

async function openDebugMenu(page: Page) {
  await openAccount(page)
  await link(page, 'Debug Menu').click()
  await expect(button(page, 'Clear all data')).toBeVisible()
}

test('a message keeps clear of the row where the keyboard is', async ({ page }) => {
  await openDebugMenu(page)
  const row = button(page, 'Get Unit Devices')
  await button(page, 'Copy Socket').focus()
  await page.keyboard.press('Tab')
  await row.evaluate((element) => element.scrollIntoView({ block: 'end' }))
  await page.keyboard.press('Enter')
  await expect(page.getByText(/^Copied/)).toBeInViewport()
  await row.click({ trial: true, timeout: 1000 })
})

test('rows change what the phone stores, and then offer the way back', async ({ page }) => {
  await openDebugMenu(page)
  await expectAccessible(page)
  for (const [row, way, key, value] of [
    ['Configure Away Mode', 'Delete Away Mode', 'awayMode', /"204":.*"state":"off"/],
    ['Delete Away Mode', 'Configure Away Mode', 'awayMode', /^null$/],
    ['Reset Server Status Banner Storage', '', 'serverStatusBanner', /^\[\]$/],
    ['Delete Managed Wifi Storage', '', 'bulkWifiAccepted', /^\{\}$/],
    ['Force show wallet buttons', 'Turn off force show', 'devModeAppleWallet', /true/],
    ["Pretend I'm an upgrading user", '', 'tourDismissed', /false/],
    ['Force offline mode for 10 min', 'Disable forced offline mode', 'devOfflineMode', /^\d+$/],
  ] as const) {
    await button(page, row).click()
    await expect.poll(() => stored(page, key), row).toMatch(value)
    if (way) await expect(button(page, way)).toBeVisible()
  }
  // Nothing leaves the phone now, and the row says so.
  await button(page, 'Revoke my auth session remotely').click()
  await expect(page.getByText('An error occurred')).toBeVisible()
  await button(page, 'Disable forced offline mode').click()
  await expect.poll(() => stored(page, 'devOfflineMode')).toBeNull()

  await button(page, 'Use Celsius Temperatures').click()
  await expect(button(page, 'Use Fahrenheit Temperatures')).toBeVisible()
  const restarted = page.waitForEvent('load')
  await button(page, 'Activate Spanish').click()
  await restarted
})

test('what the phone lacks is told, and what it has does its work', async ({ page }) => {
  await openDebugMenu(page)
  for (const row of ['Sentry: Trigger Native Crash', 'Get Firebase Installation ID', 'Request In-App Review Now']) {
    await button(page, row).click()
    await expect(page.getByText('An error occurred')).toBeVisible()
    await button(page, 'Dismiss').click()
  }
  await button(page, 'Fetch without caching').click()
  await expect(page.getByText('Error fetching remote config values')).toBeVisible()

  await page.evaluate(() =>
    Object.assign(window.phone?.answers ?? {}, {
      remoteConfig: { example_feature: true },
      installationId: 'installation-7',
    }),
  )
  await button(page, 'Fetch without caching').click()
  await expect(page.getByText('Remote config updated: example_feature => true')).toBeVisible()
  await button(page, 'Get Firebase Installation ID').click()
  await button(page, 'Copy').click()
  await expect.poll(() => copied(page)).toBe('installation-7')

  const thrown = page.waitForEvent('pageerror')
  await button(page, 'Sentry: Throw Uncaught Error').click()
  await thrown
  await button(page, 'Sentry: Capture message').click()
  await button(page, 'Log Event: wavelynx_error').click()
  const asked = await page.evaluate(() => JSON.stringify(window.phone?.asked))
  expect(asked).toContain('Capture message on debug menu pressed')
  expect(asked).toContain(`"hb_user_id":"${ben.id}"`)

  await button(page, 'Debug In-App Review State').click()
  await expect(page.getByRole('dialog')).toContainText('appInstalledAt')
  await expectAccessible(page)
  await button(page, 'OK').click()
  await expect(page.getByRole('dialog')).toBeHidden()
})

test('tokens that have run out are renewed, and without a way to renew them the session ends', async ({
  page,
  platform,
}) => {
  await openDebugMenu(page)
  const renewals = () => platform.received({ on: REFRESH }).length
  for (const row of ['Mark my access token expired', 'Invalidate my access token']) {
    const before = renewals()
    await button(page, row).click()
    await expect(page.getByText('Tokens should be refreshed automatically')).toBeVisible()
    await button(page, 'OK').click()
    await button(page, 'Get Unit Devices').click()
    // The banner may still be that of the row before.
    await expect.poll(renewals).toBe(before + 1)
    await expect(page.getByText('Copied To clipboard')).toBeVisible()
    expect(await copied(page)).toContain('Front Door')
  }
  await button(page, 'Revoke my auth session remotely').click()
  await expect(page.getByText('Deleted user session via API')).toBeVisible()
  await expect(page.getByText(/within \d+\.\d minutes/)).toBeVisible()
  await button(page, 'OK').click()
  await button(page, 'Mark my access token expired').click()
  await button(page, 'OK').click()
  await button(page, 'Get Unit Devices').click()
  await expect(button(page, 'Sign In')).toBeVisible()
})

test('the drawers delete entries, override flags and harm passwords that the app can still read', async ({ page }) => {
  await openDebugMenu(page)
  await button(page, 'View/Override Feature Flags').click()
  await checkbox(page, 'example_feature').click()
  await expect(button(page, 'Override 1 Flags')).toBeDisabled()
  await button(page, 'Override Flag').click()
  await page.getByText('true', { exact: true }).click()
  await expectAccessible(page)
  await button(page, 'Override 1 Flags').click()
  await expect(page.getByText('Saved debug feature flags successfully.')).toBeVisible()
  await button(page, 'Dismiss').click()
  expect(await stored(page, 'debugFeatureFlags')).toBe('{"example_feature":true}')

  await button(page, 'Corrupt my Keychain data').click()
  await checkbox(page, 'Corrupt password').click()
  let restarted = page.waitForEvent('load')
  await button(page, 'Change and restart').click()
  await restarted
  await button(page, 'Account Settings').click()
  await link(page, 'Debug Menu').click()

  await button(page, 'Delete Async Storage Items').click()
  await checkbox(page, 'debugFeatureFlags').click()
  await button(page, 'Delete 1 Items').click()
  await expect(page.getByRole('dialog')).toContainText('debugFeatureFlags')
  await button(page, 'Cancel').click()
  await button(page, 'Delete Async Storage Items').click()
  await button(page, 'Delete 1 Items').click()
  restarted = page.waitForEvent('load')
  await button(page, 'Delete & Restart').click()
  await restarted
  expect(await stored(page, 'debugFeatureFlags')).toBeNull()

  await button(page, 'Account Settings').click()
  await link(page, 'Debug Menu').click()
  await button(page, 'Clear all data').click()
  await expect(button(page, 'Sign In')).toBeVisible()
})

test('each playground opens, for everybody', async ({ page }) => {
  await openDebugMenu(page)
  for (const [row, content] of [
    ['UI Component Playground', 'Welcome to the UI Playground!'],
    ['ID Playground', 'Unit ID: 204'],
    ['Markdown Playground', 'Output (text)'],
    ['Activity Feed Icons', 'Type: jammed'],
    ['Security Alert', 'Triggered'],
    ['Query Cache', 'Queries'],
  ] as const) {
    await link(page, row).click()
    await expect(page.getByText(content, { exact: true })).toBeVisible()
    await expectAccessible(page)
    await button(page, 'Go back').click()
    await expect(link(page, row)).toBeVisible()
  }
  await link(page, 'ID Playground').click()
  const devices = page.getByText(/ ID: 2\d{3}$/)
  await expect(devices.first()).toHaveText('Balcony Door ID: 2006')
  await expect(devices.last()).toHaveText('Living Room Shade ID: 2005')
})

test('no password and no token is shown or copied', async ({ page }) => {
  await openAccount(page)
  await page.getByRole('link', { name: /Account Settings/ }).click()
  await link(page, 'Change Password').click()
  await page.getByRole('textbox', { name: 'Current Password' }).fill('moonflower')
  await page.getByRole('textbox', { name: 'New Password', exact: true }).fill('Sun-flower1')
  await page.getByRole('textbox', { name: 'Confirm New Password' }).fill('Sun-flower1')
  await button(page, 'Submit change password request').click()
  await expect(page.getByText('Current password is invalid')).toBeVisible()
  await button(page, 'Dismiss').click()
  await page.evaluate(
    (unit) => window.phone?.raise?.('push.notification', { unit_id: unit, token: 'opens-a-call' }),
    String(units.everything),
  )
  await button(page, 'Go back').click()
  await expect(link(page, 'Change Password')).toBeVisible()
  await button(page, 'Go back').click()
  await link(page, 'Debug Menu').click()
  await link(page, 'View captured push notifications').click()
  await expect(page.getByText(String(ben.id), { exact: true })).toBeVisible()
  await expect(page.getByText('"***"')).toBeVisible()
  await expectAccessible(page)
  await page.goBack()

  await link(page, 'Query Cache').click()
  await expect(page.getByText('Mutations')).toBeAttached()
  let text = ''
  for (const mutation of await button(page, /^\d+$/).all()) {
    await mutation.click()
    await expect(page.getByText('Copied To clipboard')).toBeVisible()
    await expect(page.getByText('Copied To clipboard')).toBeHidden()
    text += await copied(page)
  }
  expect(text).toContain('"current_password":"***"')
  expect(text).not.toMatch(/moonflower|Sun-flower|Bearer/)
})

test('the secure store can be tried out, but for what the app keeps there', async ({ page }) => {
  await openDebugMenu(page)
  await link(page, 'Keychain Playground').click()
  const server = page.getByRole('textbox', { name: 'server' })
  const own = await server.inputValue()
  for (const name of ['Credentials', 'querycachekey', `${new URL(page.url()).origin}/api`]) {
    await server.fill(name)
    await button(page, 'Save changes').click()
    await expect(page.getByText('Not allowed to use this server in playground')).toBeVisible()
  }
  await server.fill(own)
  await page.getByRole('radio', { name: 'setInternetCredentials', exact: true }).click()
  await page.getByRole('group', { name: 'service' }).getByRole('checkbox').click()
  await expectAccessible(page)
  await button(page, 'Save changes').click()
  await expect(page.getByText('setInternetCredentials returned successfully: true')).toBeVisible()
  await page.getByRole('radio', { name: 'getInternetCredentials', exact: true }).click()
  await button(page, 'Save changes').click()
  await expect(page.getByText(/returned successfully: \{"username"/)).toBeVisible()
  const asked = await page.evaluate(() => JSON.stringify(window.phone?.asked))
  expect(asked).toContain('"options":{"service":""}')
})
