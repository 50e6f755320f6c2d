/*
 * Turns two-factor authentication on and off in the browser, first over a healthy connection and
 * then with messages that come late, get lost or go down with the socket. The tests step between
 * the app and the local platform by routing the WebSocket, or change the platform's records as
 * another phone would. Codes are worked out from the secret on record or from the resident's own
 * data. Routes and the fake clock have to be in place before the app opens, so that its socket and
 * timers come under their control.
 */
import type { Page } from '@playwright/test'
import { currentCode, residents, units, type Platform } from '../local-platform'
import { button } from './find'
import { expect, test } from './flow'
import { openNotification } from './openNotification'
import { openSignedIn, signIn } from './signIn'

const { ana, ben, chloe } = residents
const code = (page: Page) => page.getByRole('textbox', { name: 'Enter code' })

/** What the resident's authenticator app shows. */
function codeOf(platform: Platform, email: string = ben.email) {
  // Looked up at each call, so that the code follows the secret which the platform holds at that
  // moment.
  const resident = platform.world.residents.find((each) => each.email === email)
  return currentCode(resident?.two_factor.secret ?? '')
}

async function openTwoFactor(page: Page) {
  await openSignedIn(page, ben)
  await button(page, 'Account Settings').click()
  await expect(page.getByRole('heading', { name: 'Enable Two-Factor Authentication' })).toBeVisible()
  await button(page, 'Enable').click()
  // The dialog keeps the keyboard until it has faded.
  await expect(page.getByRole('main', { name: 'Two-Factor Authentication' })).toBeFocused()
  await expect(code(page)).toBeEditable()
}

test('a second factor goes on, lets its owner in by code and by recovery code, and goes off', async ({
  page,
  platform,
  browser,
}) => {
  test.slow()
  // The test itself reads the clipboard to get at the recovery codes, which the browser allows
  // with this permission.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write'])
  await page.setViewportSize({ width: 360, height: 640 })
  await openTwoFactor(page)
  await code(page).fill('000000')
  await code(page).press('Enter')
  await expect(page.getByText('Please enter a valid code')).toBeInViewport({ ratio: 1 })
  // The pattern takes the last three characters and $& puts them back behind a space, so 123456 is
  // entered as 123 456 and has to be accepted.
  await code(page).fill(codeOf(platform).replace(/...$/, ' $&')) // As the authenticator app shows it.
  await button(page, 'Confirm and Continue').click()

  await button(page, 'Copy').click()
  await expect(page.getByText('Copied To clipboard')).toBeVisible()
  const codes = (await page.evaluate(() => navigator.clipboard.readText())).split('\n')
  expect(codes).toHaveLength(10)
  // Listening starts before the click, because the download could otherwise begin unnoticed.
  const downloaded = page.waitForEvent('download')
  await button(page, 'Download').click()
  const download = await downloaded
  expect(download.suggestedFilename()).toBe('recovery_codes.txt')

  // The answers are functions because a one-time code soon expires: it is worked out when it is
  // typed, not when the loop starts.
  for (const [kind, answer] of [
    ['one-time code', () => codeOf(platform)],
    ['recovery code', () => codes[3] ?? ''],
  ] as const) {
    // A page made by the browser has its own context, without the first page's session, so the
    // resident has to sign in again. It also needs the address and the size given here.
    const elsewhere = await browser.newPage({ baseURL: platform.url, viewport: { width: 277, height: 585 } })
    await elsewhere.goto('/')
    await signIn(elsewhere, ben)
    await expect(button(elsewhere, 'Authenticate')).toBeInViewport({ ratio: 1 })
    if (kind === 'recovery code') await elsewhere.getByRole('link', { name: 'Use a recovery code instead' }).click()
    await elsewhere.getByRole('textbox', { name: /code/i }).pressSequentially(answer())
    // The one-time code gets no Enter, so typing its last digit must be enough to send it. The
    // recovery code is sent by the key.
    if (kind === 'recovery code') await elsewhere.keyboard.press('Enter')
    await expect(button(elsewhere, 'Skip')).toBeVisible()
    await elsewhere.close()
  }

  await button(page, 'Continue').click()
  await page.getByRole('link', { name: 'Account Settings' }).click()
  await page.getByRole('link', { name: 'Two-Factor Authentication' }).click()
  await code(page).fill(codeOf(platform))
  await button(page, 'Disable').click()
  await expect(page.getByText('Two-Factor Authentication disabled')).toBeVisible()
  await expect(page.getByRole('link', { name: 'Two-Factor Authentication' })).toBeVisible()
})

test('whoever declines the offer of a second factor has the keyboard on the page below it', async ({ page }) => {
  await openSignedIn(page, ben)
  await button(page, 'Account Settings').click()
  await button(page, 'Not Now').press('Enter')
  await expect(page.getByRole('main', { name: 'Account' })).toBeFocused()
})

/**
 * Receives a message as text and a function that forwards it. Calling that at once, later or not
 * at all makes the message prompt, late or lost.
 */
type Gate = (message: string, pass: () => void) => void
const open: Gate = (_message, pass) => pass()

/** Stands between the app and the platform's socket: what passes late or never was slow or got lost. */
const guardSocket = (page: Page, { toPlatform = open, toApp = open }: { toPlatform?: Gate; toApp?: Gate }) =>
  page.routeWebSocket(/\/socket\/websocket/, (socket) => {
    // Messages flow through by themselves until a handler is set for their direction. With both
    // handlers set below, nothing passes unless a gate calls its function.
    const server = socket.connectToServer()
    socket.onMessage((message) => toPlatform(String(message), () => server.send(message)))
    server.onMessage((message) => toApp(String(message), () => socket.send(message)))
  })

test('an enrolment whose answer is late is not called a wrong code, and still shows its recovery codes', async ({
  page,
  platform,
}) => {
  const late: (() => void)[] = []
  await guardSocket(page, {
    // Keeps the forwarding function instead of calling it, so that the held answer can be
    // delivered further down.
    toApp: (message, pass) => (message.includes('activate_results') ? late.push(pass) : pass()),
  })
  await page.clock.install()
  await openTwoFactor(page)
  await code(page).fill(codeOf(platform))
  await code(page).press('Enter')
  // Shows that the code is on its way. Were the clock moved earlier, the app's time limit might
  // not have started yet.
  await expect(code(page)).not.toBeEditable()
  await page.clock.fastForward(10_000)
  await expect(page.getByText('its recovery codes did not arrive')).toBeVisible()
  await expect(page.getByText('Please enter a valid code')).toBeHidden()
  // The answer comes after the app has given up on it, and the recovery codes in it must still be
  // shown.
  late.forEach((pass) => pass())
  await expect(page.getByText('Save Your Recovery Codes')).toBeVisible()
  await expect(button(page, 'Copy')).toBeEnabled()
})

test('an enrolment whose recovery codes cannot be read says that they are missing', async ({ page, platform }) => {
  await page.routeWebSocket(/\/socket\/websocket/, (socket) => {
    const server = socket.connectToServer()
    // Handles one direction, so what the app sends still goes straight to the platform. The lazy
    // pattern stops at the first closing bracket: "recovery_codes":["a","b"] turns into
    // "recovery_codes":null, and other messages stay as they are.
    server.onMessage((message) =>
      socket.send(String(message).replace(/"recovery_codes":\[.*?\]/, '"recovery_codes":null')),
    )
  })
  await openTwoFactor(page)
  await code(page).fill(codeOf(platform))
  await code(page).press('Enter')
  await expect(page.getByText('its recovery codes did not arrive')).toBeVisible()
  await expect(button(page, 'Disable')).toBeVisible()
})

test('a code that never reaches the platform stays in the field', async ({ page, platform }) => {
  const lost: string[] = []
  await guardSocket(page, {
    // The message is noted but not forwarded, so the platform has nothing to answer.
    toPlatform: (message, pass) => (message.includes('"activate"') ? lost.push(message) : pass()),
  })
  await page.clock.install()
  await openTwoFactor(page)
  // Kept in a variable because a code worked out later could differ from the one that was typed.
  const typed = codeOf(platform)
  await code(page).fill(typed)
  await code(page).press('Enter')
  await expect(code(page)).not.toBeEditable()
  await page.clock.fastForward(10_000)
  await expect(page.getByText('Unable to enable Two-Factor Authentication')).toBeVisible()
  await expect(code(page)).toBeEditable()
  await expect(code(page)).toHaveValue(typed)
  await expect(page.getByText('Please enter a valid code')).toBeHidden()
  // The app must not have sent the code again by itself.
  expect(lost).toHaveLength(1)
})

async function openTwoFactorToDisable(page: Page) {
  await openSignedIn(page, chloe)
  // This resident already has a second factor, so signing in asks for a code before the account
  // can be reached.
  await page.getByRole('textbox', { name: /code/i }).pressSequentially(currentCode(chloe.secret))
  await button(page, 'Account Settings').click()
  await page.getByRole('link', { name: 'Account Settings' }).click()
  await page.getByRole('link', { name: 'Two-Factor Authentication' }).click()
}

test('turning it off says what holds when the code is lost, and when the platform is late with every answer', async ({
  page,
}) => {
  const typed = currentCode(chloe.secret)
  // The gates read this with every message, so the test can change the connection's behaviour
  // while the page stays open. It starts with 'none' to let the sign-in through.
  let trouble: 'none' | 'lost' | 'late' = 'none'
  const late: (() => void)[] = []
  await guardSocket(page, {
    toPlatform: (message, pass) => {
      if (trouble !== 'lost' || !message.includes('"deactivate"')) pass()
    },
    // Holds back whatever has _results in it, so the reply to the app's question about the current
    // state is late as well.
    toApp: (message, pass) => (trouble === 'late' && message.includes('_results') ? late.push(pass) : pass()),
  })
  await page.clock.install()
  await openTwoFactorToDisable(page)
  const failure = page.getByText('Unable to disable Two-Factor Authentication')
  const disable = async () => {
    await button(page, 'Disable').click()
    // The button's new name proves that the request has begun before the clock jumps past its time
    // limit.
    await expect(button(page, 'Disabling')).toBeVisible()
    await page.clock.fastForward(10_000)
    await expect(failure).toBeVisible()
  }

  await code(page).fill(typed)
  trouble = 'lost'
  await disable()
  await expect(code(page)).toBeEditable()
  await expect(code(page)).toHaveValue(typed)

  trouble = 'late'
  await disable()
  // After the failure the app asks what holds. This lets that question run out of time, too, and
  // the field must open again without calling the code wrong.
  await page.clock.fastForward(10_000)
  await expect(code(page)).toBeEditable()
  await expect(page.getByText('Please enter a valid code')).toBeHidden()
  // Delivers the held answers in the order in which they came; the page must then show that the
  // second factor is off.
  late.forEach((pass) => pass())
  await expect(page.getByText('Enable Two-Factor Auth', { exact: true })).toBeVisible()
})

test('what another phone has turned off is no longer offered to be turned off', async ({ page, platform }) => {
  await openTwoFactorToDisable(page)
  await expect(code(page)).toBeEditable()
  const resident = platform.world.residents.find(({ email }) => email === chloe.email)
  // Changes the platform's live record without telling the page. The code filled in below still
  // comes from the earlier secret, which is no longer the one on record.
  Object.assign(resident?.two_factor ?? {}, { enabled: false, secret: 'JBSWY3DPEHPK3PXP' })
  await code(page).fill(currentCode(chloe.secret))
  await code(page).press('Enter')
  await expect(page.getByText('Enable Two-Factor Auth', { exact: true })).toBeVisible()
})

test('what another phone has turned on is not set up again', async ({ page, platform }) => {
  await openTwoFactor(page)
  // Leaves the page before the record changes, so that opening it again has to show the new state
  // and not the remembered one.
  await button(page, 'Navigate back').click()
  const resident = platform.world.residents.find(({ email }) => email === ben.email)
  Object.assign(resident?.two_factor ?? {}, { enabled: true })
  await page.getByRole('link', { name: 'Account Settings' }).click()
  await page.getByRole('link', { name: 'Two-Factor Authentication' }).click()
  await expect(button(page, 'Disable')).toBeVisible()
})

test('an enrolment whose answer went with the connection shows once there is another', async ({ page, platform }) => {
  let isDown = false
  await page.routeWebSocket(/\/socket\/websocket/, (socket) => {
    // While the connection is down, a new attempt to connect is closed at once and does not reach
    // the platform.
    if (isDown) return void socket.close()
    const server = socket.connectToServer()
    server.onMessage((message) => {
      // The flag is set before it is checked, so the answer itself is lost with the connection. It
      // then stays set until the test clears it, although the platform has already switched the
      // second factor on.
      isDown ||= String(message).includes('activate_results')
      if (isDown) void socket.close()
      else socket.send(message)
    })
  })
  await page.clock.install()
  await openTwoFactor(page)
  await code(page).fill(codeOf(platform))
  await code(page).press('Enter')
  const failure = page.getByText('Unable to enable Two-Factor Authentication')
  await expect(button(page, 'Continuing')).toBeVisible()
  await page.clock.fastForward(10_000)
  await expect(failure).toBeVisible()
  await page.clock.fastForward(10_000) // It also asks what holds.
  await expect(button(page, 'Confirm and Continue')).toBeEnabled()
  isDown = false
  // Leaves the app time to connect again and learn that the second factor is on.
  await page.clock.fastForward(60_000)
  await expect(page.getByText('its recovery codes did not arrive')).toBeVisible()
  await expect(button(page, 'Disable')).toBeVisible()
})

test('who reloads the page before the recovery codes are there hears that they are missing', async ({
  page,
  platform,
}) => {
  await guardSocket(page, {
    toApp: (message, pass) => {
      // Drops the answer for good, so the recovery codes cannot arrive before the reload.
      if (!message.includes('activate_results')) pass()
    },
  })
  await openTwoFactor(page)
  await code(page).fill(codeOf(platform))
  await code(page).press('Enter')
  await expect(button(page, 'Continuing')).toBeVisible()
  // The page says so a moment before the code has reached the platform.
  const resident = platform.world.residents.find(({ email }) => email === ben.email)
  // The record is the platform's own object, so polling it shows when the code has taken effect.
  // An earlier reload could stop the code from being sent.
  await expect.poll(() => resident?.two_factor.enabled).toBe(true)
  await page.reload()
  await button(page, 'Account Settings').click()
  await expect(page.getByText('its recovery codes did not arrive')).toBeVisible()
})

test('nothing but the resident closes the recovery codes', async ({ page, platform }) => {
  await page.addInitScript(() => localStorage.setItem('hideTfaDialog', 'true'))
  await openSignedIn(page, ana)
  await button(page, 'Apartment 204').click()
  await button(page, 'Account Settings').click()
  await page.getByRole('link', { name: 'Account Settings' }).click()
  await page.getByRole('link', { name: 'Two-Factor Authentication' }).click()
  await expect(code(page)).toBeEditable()
  // The email is given because the code would otherwise be that of the default resident.
  await code(page).fill(codeOf(platform, ana.email))
  await code(page).press('Enter')
  const codes = button(page, 'Download')
  await expect(codes).toBeVisible()

  await openNotification(page, units.plain) // The app doesn't know this unit yet.
  await button(page, 'Back').click()
  await expect(codes).toBeVisible()
  // A link from outside is the second thing that tries to leave the page, after the notification.
  // Once the question is cancelled, the codes must still stand there, since they have not been
  // confirmed with Continue.
  await page.evaluate(() => window.phone?.raise?.('links.opened', 'habitra://home'))
  await button(page, 'Cancel').click()
  await expect(codes).toBeVisible()
  await button(page, 'Continue').click()
  await expect(page.getByRole('link', { name: 'Two-Factor Authentication' })).toBeVisible()
})
