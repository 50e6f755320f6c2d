/*
 * Plays a resident's leak alert in the browser against the local platform: a device change raises
 * a notification, the resident reaches the alert from the inbox, a push or a link, and the answer
 * goes out as a PATCH on the work order. The leak has to be started before signing in, as the
 * tests do, so that the app finds it when it loads. Faults laid on that PATCH play refusal, delay
 * and a lost reply. The screen shows what the resident is told, while the bodies that the platform
 * received show how often an answer was sent.
 */
import { residents, units, type Platform } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { buttonWith as button } from './find'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

// The provoked 500 and the reply that is cut off are logged by the browser in these two forms.
test.use({ expectedErrors: [/status of 500|ERR_/] })

const BATHROOM = 2008
/**
 * Bodies come in the order of arrival. A request that a fault refuses is listed too, so retries
 * can be counted.
 */
const answers = (platform: Platform) => platform.received({ on: 'PATCH *work-orders*' }).map(({ body }) => body)
const startLeak = (platform: Platform) => {
  platform.changeAtDevice({ id: BATHROOM, attributes: [{ name: 'leak', state: 'true' }] })
  // Nothing is awaited after the change, so the notification must exist by the time changeAtDevice
  // returns. Without one for this resident the result is undefined, hence the question marks after
  // leak below.
  return platform.world.notifications.find(({ resident_id }) => resident_id === residents.ben.id)
}

test('a leak from the inbox is called a false alarm, once', async ({ page, platform }) => {
  startLeak(platform)
  await openSignedIn(page, residents.ben)
  const requests = page.getByRole('group', { name: 'Service Requests' })
  // The new leak counts as one of these two. Calling it a false alarm closes its request, so one
  // is left at the end.
  await expect(requests.getByText('Open')).toHaveCount(2)
  await button(page, /^Notifications/).click()
  await button(page, /Leak detected.*Unread/).click()
  await expect(page.getByText(/Your Bathroom just alerted us/)).toBeVisible()
  await expectAccessible(page)
  await button(page, 'Mark as False Alarm').click()
  await expect(button(page, 'Submit')).toBeDisabled()
  await page.getByRole('checkbox', { name: 'Splashed or spilled water accidentally' }).click()
  await page.getByRole('checkbox', { name: 'Other (Please explain)' }).click()
  // A cause is ticked, but "Other" also wants words: until the text is filled in, nothing can be
  // sent.
  await expect(button(page, 'Submit')).toBeDisabled()
  await page.getByLabel(/Share more details/).fill('A vase fell over')
  await expectAccessible(page)

  // Limited to one request, so that the second attempt gets through.
  platform.addFault({ on: 'PATCH *work-orders*', status: 500, times: 1 })
  await button(page, 'Submit').click()
  await expect(page.getByText('Failed to update leak status')).toBeVisible()
  await button(page, 'Navigate back').click()
  await expect(page.getByText("You haven't sent your answer")).toBeVisible()
  // "No" stays on the form with ticks and text intact, which is why the second attempt can send
  // the same body as the first.
  await button(page, 'No').click()
  await button(page, 'Submit').dblclick()
  await expect(page.getByText('We’ve closed out the service request.')).toBeVisible()
  await expectAccessible(page)
  const comments = 'Splashed or spilled water accidentally, Other (Please explain)  - A vase fell over'
  // One body is from the refused attempt, the other from the double click. A third would mean that
  // both clicks were sent.
  expect(answers(platform)).toEqual(Array(2).fill({ false_alarm: true, comments }))

  // One step back leads to the inbox, past the answered form, and the entry now counts as read.
  await page.goBack()
  await expect(button(page, /Leak detected/)).toBeVisible()
  await expect(page.getByRole('img', { name: 'Unread' })).toHaveCount(0)
  await expect(page.getByText('What caused the false alarm?')).toHaveCount(0)
  await page.goBack()
  await expect(requests.getByText('Open')).toHaveCount(1)
})

test('a leak is confirmed from a push, and from a link', async ({ page, platform }) => {
  const leak = startLeak(platform)
  await openSignedIn(page, residents.ben)
  // Waiting for the dashboard matters: a push raised before the page has set up window.phone.raise
  // does nothing and reports no error.
  await expect(button(page, 'Dashboard, tab')).toBeVisible()
  const workOrder = String(leak?.custom_data.work_order_id)
  // The changes are spread last, so they replace the values of the bathroom leak. All values are
  // text, as in the other pushes.
  const push = (changes: object = {}) =>
    page.evaluate((data) => window.phone?.raise?.('push.notification', data), {
      unit_id: String(units.everything),
      resident_notification_id: String(leak?.id),
      event_type: 'leak_detected',
      device_id: String(BATHROOM),
      work_order_id: workOrder,
      ...changes,
    })
  await push()
  await expect(page.getByText(/Your Bathroom just alerted us/)).toBeVisible()
  // Another leak has an alert of its own.
  await push({ resident_notification_id: '1', device_id: '1', work_order_id: '1' })
  await expect(page.getByText(/Your leak sensor just alerted us/)).toBeVisible()
  // The second alert lies over the first. Closing it uncovers the bathroom's, which is then
  // confirmed.
  await button(page, 'Close').click()
  await button(page, 'Confirm Leak').click()
  await button(page, 'Submit').click()
  await button(page, 'OK').click()
  await expect(button(page, 'Dashboard, tab')).toBeVisible()
  expect(leak?.read_at).not.toBeNull()

  await page.evaluate(
    (link) => window.phone?.raise?.('links.opened', link),
    `habitra://leak_response?unit_id=${units.everything}&work_order_id=${workOrder}&false_alarm=false`,
  )
  // The link carries the answer false_alarm=false, so the form opens without a choice on the alert
  // first.
  await page.getByLabel(/Share more details/).fill('Under the sink')
  await button(page, 'Submit').click()
  await expect(page.getByText('Thank you for confirming the leak')).toBeVisible()
  // Details are optional when confirming: the first answer, from the push, has no comments, and
  // the second has those typed after the link.
  expect(answers(platform)).toEqual([{ false_alarm: false }, { false_alarm: false, comments: 'Under the sink' }])
})

test('an answer that is on its way, or whose reply gets lost, is not given again', async ({ page, platform }) => {
  const leak = startLeak(platform)
  await openSignedIn(page, residents.ben)
  await button(page, /^Notifications/).click()
  await button(page, /Leak detected.*Unread/).click()
  await button(page, 'Confirm Leak').click()
  platform.addFault({ on: 'PATCH *work-orders*', delay: 2000, times: 1 })
  await button(page, 'Submit').click()
  await button(page, 'Navigate back').click()
  // The reply takes two seconds, so the alert is seen again while the answer is under way. It must
  // not accept another one, and goes away once the reply is in.
  await expect(button(page, 'Mark as False Alarm')).toBeDisabled()
  await expect(page.getByText('Thank you for confirming the leak')).toBeVisible()
  await expect(page.getByText(/just alerted us/)).toHaveCount(0)
  await expect(button(page, /Leak detected/)).toBeVisible()

  await page.evaluate(
    (link) => window.phone?.raise?.('links.opened', link),
    `habitra://leak_response?unit_id=${units.everything}&work_order_id=${leak?.custom_data.work_order_id}&false_alarm=true`,
  )
  await page.getByRole('checkbox', { name: 'Condensation on sensor' }).click()
  platform.addFault({ on: 'PATCH *work-orders*', cutOff: true, times: 1 })
  await button(page, 'Submit').click()
  await expect(page.getByText('We’ve closed out the service request.')).toBeVisible()
  // One PATCH was the delayed confirmation and one had its reply cut off. The app reaches the
  // closing message without a third.
  expect(answers(platform)).toHaveLength(2)
})
