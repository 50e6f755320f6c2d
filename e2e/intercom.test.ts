/*
 * Plays intercom calls from the tapped notification to the end, looking at both sides: the page
 * shows picture, buttons and microphones, while the platform's live call tells what the visitor
 * hears and which messages arrive. Each test signs in first, then answer raises the notification
 * in the page. expectOver checks that a call has left nothing behind, and since tests hold several
 * calls in a row, it also guards the start of the next one.
 */
import type { Page } from '@playwright/test'
import { residents, units, type Platform } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { expect, test } from './flow'
import { microphones, noteMicrophones } from './microphones'
import { openNotification } from './openNotification'
import { openSignedIn, signIn as enter } from './signIn'
import { turn } from './turn'

const ROOM = 'POST /video-rooms/*'

test.use({ needsMicrophone: true, permissions: ['microphone'], expectedErrors: [/status of 500/] })

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).filter({ visible: true })
const unlock = (page: Page) => button(page, 'Hold to Unlock')
const picture = (page: Page) => page.locator('video')
/**
 * Looked up anew each time, because the call is replaced by the next one and is undefined when
 * there is none.
 */
const visitor = ({ world }: Platform) => world.liveCalls.get('front door')

async function signIn(page: Page) {
  // This comes before the page is opened, so that microphones are noted from the start.
  await noteMicrophones(page)
  await openSignedIn(page, residents.ben)
  await expect(button(page, 'Dashboard, tab')).toBeVisible()
}

/** The resident taps the notification that tells of the visitor. */
const answer = (page: Page) =>
  page.evaluate(
    (unitId) =>
      window.phone?.raise?.('push.notification', {
        unit_id: unitId,
        event_type: 'intercom_call',
        token: 'key',
        room_name: 'front door',
      }),
    String(units.everything),
  )

/** One step back, with the microphone off. */
async function expectOver(page: Page) {
  await expect(button(page, 'Dashboard, tab')).toBeVisible()
  await expect(button(page, 'Hang up')).toHaveCount(0)
  // Read once and without waiting, so the microphone has to be off by the time the call's screen
  // is gone.
  expect(await microphones(page)).not.toContain('live')
}

test('whoever rings is seen and talked to, and the door opens by a whole hold, once', async ({ page, platform }) => {
  await signIn(page)
  await answer(page)
  // A video element alone proves little; its time moves past half a second only if the picture
  // really plays.
  await expect.poll(() => picture(page).evaluate((player: HTMLVideoElement) => player.currentTime)).toBeGreaterThan(0.5)
  // The list has to match in length too, so this also proves that the room was asked for once. The
  // space in its name is encoded in the path.
  expect(platform.received({ on: ROOM })).toMatchObject([{ path: '/video-rooms/front%20door', body: { token: 'key' } }])
  await expect.poll(() => visitor(platform)?.isHeard()).toBe(true)
  await expectAccessible(page)

  await button(page, 'Mute microphone').press('Enter')
  await expect.poll(() => visitor(platform)?.isHeard()).toBe(false)
  const isSilent = () => picture(page).evaluate((player: HTMLVideoElement) => player.muted)
  expect(await isSilent()).toBe(false)
  await button(page, 'Speaker').press('Enter')
  expect(await isSilent()).toBe(true)

  await unlock(page).hover()
  await page.mouse.down()
  // Released after 0.7 seconds, the hold is too short. The further wait would reveal a timer that
  // goes on running after the release.
  await page.waitForTimeout(700)
  await page.mouse.up()
  await page.waitForTimeout(1500)
  expect(visitor(platform)?.messages).toEqual([])
  await unlock(page).focus()
  await page.keyboard.down('Enter')
  await expect.poll(() => visitor(platform)?.messages).toEqual(['open'])
  // The door opens while the key is still down, and holding on for longer must not send a second
  // message.
  await page.waitForTimeout(1500)
  await page.keyboard.up('Enter')
  expect(visitor(platform)?.messages).toEqual(['open'])

  await button(page, 'Hang up').press('Enter')
  await expectOver(page)
  await expect.poll(() => visitor(platform)).toBeUndefined()
  await expect(button(page, 'Dismiss')).toHaveCount(0)
})

test('whoever mutes the microphone before the browser has opened it is not heard', async ({ page, platform }) => {
  await page.addInitScript(() => {
    const { mediaDevices } = navigator
    // Bound to its object, since the browser's method fails when it is called without it.
    const open = mediaDevices.getUserMedia.bind(mediaDevices)
    mediaDevices.getUserMedia = async (constraints) => {
      await new Promise((resolve) => setTimeout(resolve, 2000))
      return open(constraints)
    }
  })
  await signIn(page)
  await answer(page)
  // This click falls into the two seconds before the microphone opens, so the choice has to be
  // remembered and applied to the sound that comes later.
  await button(page, 'Mute microphone').click()
  await expect(unlock(page)).toBeVisible()
  await page.waitForTimeout(1000)
  expect(visitor(platform)?.isHeard()).toBe(false)
  // The button keeps its name when pressed, so the same one turns the microphone on again.
  await button(page, 'Mute microphone').click()
  await expect.poll(() => visitor(platform)?.isHeard()).toBe(true)
})

test('a call ends with its screen and the screen with its call, without an error', async ({ page, platform }) => {
  await signIn(page)
  await answer(page)
  await expect(unlock(page)).toBeVisible()
  // The visitor says goodbye with this message, which makes it a normal end and not a failure.
  visitor(platform)?.write('left')
  await expectOver(page)

  await answer(page)
  await expect.poll(() => visitor(platform)?.isHeard()).toBe(true)
  await openNotification(page, units.everything)
  // With another screen on top the call goes silent but is not over: going back makes the resident
  // heard again without a new answer.
  await expect.poll(() => visitor(platform)?.isHeard()).toBe(false)
  await button(page, 'Back').click()
  await expect.poll(() => visitor(platform)?.isHeard()).toBe(true)
  await page.goBack()
  await expectOver(page)
  await expect.poll(() => visitor(platform)).toBeUndefined()

  platform.addFault({ on: ROOM, delay: 1500, times: 1 })
  await answer(page)
  // Two calls came before in this test, so the third request is the current one. Its reply is held
  // back for 1.5 seconds, and hanging up falls into that time.
  await expect.poll(() => platform.received({ on: ROOM }).length).toBe(3)
  await button(page, 'Hang up').click()
  await expectOver(page)

  platform.world.visitorHasGone = true
  await answer(page)
  await expect(page.getByText('No one is in the call')).toBeVisible()
  await button(page, 'Ok').click()
  await expectOver(page)
  await expect(button(page, 'Dismiss')).toHaveCount(0)
})

test('a call that cannot be had or breaks off says so and is one step back', async ({ page, platform, context }) => {
  const expectFailure = async (text: string) => {
    await expect(page.getByText(text)).toBeVisible({ timeout: 20_000 })
    await expectOver(page)
  }
  await signIn(page)
  platform.addFault({ on: ROOM, status: 500, times: 1 })
  await answer(page)
  await expectFailure('Error connecting to call')

  await answer(page)
  await expect(unlock(page)).toBeVisible()
  await expect(button(page, 'Dismiss')).toHaveCount(0)
  // Here the call stops without the goodbye message, so it has to be shown as an error, unlike a
  // visitor who leaves.
  visitor(platform)?.end()
  await expectFailure('Error connecting to call')

  await context.clearPermissions()
  await answer(page)
  await expectFailure('please enable Microphone Permissions')
})

test('a visitor waits while the resident signs in anew, and is not left to somebody else who does', async ({
  page,
  platform,
}) => {
  // Kept across absences because each new time is counted from the test's real clock, which hardly
  // moves. With 6 minutes and then 12, the page sees about 6 more pass each time.
  let minutes = 0
  /** The resident was away for too long, and taps the notification while the app signs them out. */
  const answerLate = async () => {
    // The page is hidden before the clock jumps, so that the app takes the whole jump as time
    // spent away.
    await turn(page, 'hidden')
    minutes += 6
    await page.clock.setFixedTime(Date.now() + minutes * 60_000)
    await turn(page, 'visible')
    await answer(page)
    await button(page, 'Ok').click()
  }
  await signIn(page)
  // Signing out is slowed down for the whole test, so that the tap on the notification arrives
  // while it is still going on.
  platform.addFault({ on: 'DELETE *', delay: 500 })
  await answerLate()
  await enter(page, residents.ben)
  // The same resident has signed in again, so the waiting call opens without another tap.
  await expect(unlock(page)).toBeVisible()
  await button(page, 'Hang up').click()
  await expectOver(page)

  await answerLate()
  await enter(page, residents.ana)
  await expect(button(page, 'Apartment 204')).toBeVisible()
  // The one request is from the first absence; the second call was dropped when another resident
  // signed in.
  expect(platform.received({ on: ROOM })).toHaveLength(1)
})
