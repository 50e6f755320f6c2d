/*
 * Follows the form that reports a problem with a device through the ways in which sending can
 * fail, and checks that nothing written is lost. The first test sends the same form offline, into
 * an error, into a lost reply and at last with success, so its steps build on each other.
 * `reports` reads the bodies that reached the platform and is compared once in the middle and once
 * at the end. The second test takes the device out of the platform's world while the form is open.
 */
import { residents } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

test.use({ expectedErrors: [/status of 500|ERR_/] })

test('the keyboard reports a device, whose form keeps everything until it has arrived', async ({
  page,
  platform,
  context,
}) => {
  const button = (name: string) => page.getByRole('button', { name, exact: true })
  // Requests that were answered with an error or cut off count as well, because they did reach the
  // platform.
  const reports = () => platform.received({ on: 'POST *report' }).map(({ body }) => body)
  await openSignedIn(page, residents.ben)
  await button('Living Room Menu').press('Enter')
  await page.getByRole('menuitem', { name: 'Report Device Issue' }).press('Enter')
  await expect(page.getByRole('checkbox')).toHaveCount(6)
  await page.getByRole('checkbox', { name: 'It takes a long time' }).press('Space')
  // Choosing "Other" is what makes the details required, as the next attempt to send shows.
  await page.getByRole('checkbox', { name: 'Other' }).press('Space')
  await button('Report Issue').press('Enter')
  await expect(page.getByText('"Details" is a required field')).toBeVisible()
  await expectAccessible(page)
  await page.getByLabel(/Share more details/).fill('It beeps')
  await expect(page.getByText('"Details" is a required field')).toBeHidden()

  await context.setOffline(true)
  await button('Report Issue').press('Enter')
  await expect(page.getByText(/offline/i).last()).toBeVisible()
  await context.setOffline(false)
  // The attempt made offline must not be kept and sent later: nothing has arrived although the
  // network is back.
  expect(reports()).toEqual([])

  platform.addFault({ on: 'POST *report', status: 500, times: 1 })
  await button('Report Issue').press('Enter')
  await expect(page.getByText('Error submitting form')).toBeVisible()
  // Unlike an error status, a cut reply leaves open whether the report was taken, so the form must
  // show another message and drop the earlier one.
  platform.addFault({ on: 'POST *report', cutOff: true, times: 1 })
  await button('Report Issue').press('Enter')
  await expect(page.getByText("We don't know whether your report has arrived.")).toBeVisible()
  await expect(page.getByText('Error submitting form')).toBeHidden()
  await button('Go back').press('Enter')
  await expect(page.getByRole('heading', { name: 'Unsaved changes' })).toBeVisible()
  // Staying must lead back to the button that raised the question, so that the keyboard goes on
  // from there.
  await button('No').press('Enter')
  await expect(button('Go back')).toBeFocused()
  // The two seconds leave time to press "Go back" while the report is still on its way. The thanks
  // then have to appear although the question about unsaved changes was open.
  platform.addFault({ on: 'POST *report', delay: 2000, times: 1 })
  await button('Report Issue').press('Enter')
  await button('Go back').press('Enter')
  await expect(page.getByRole('heading', { name: 'Unsaved changes' })).toBeVisible()
  await expect(page.getByText('Thank you for your feedback!')).toBeVisible()
  await expect(page.getByText("We don't know")).toBeHidden()
  await expectAccessible(page)
  // Three arrived: the one answered with 500, the one cut off and the delayed one. Equal bodies
  // show that the form kept its content through all the failures.
  expect(reports()).toEqual(Array(3).fill({ issues: ['slow_app_response', 'other'], details: 'It beeps' }))

  await button('Get Support').press('Enter')
  await expect(page.getByText("We're sorry that didn't work.")).toBeVisible()
  // The thanks must still be there after this step back, since the next button belongs to them.
  await page.goBack()
  await button('Start Troubleshooting').press('Enter')
  await expect(page.getByText('Do you see a low battery alert')).toBeVisible()
  await page.goBack()
  await button('Go back').press('Enter')
  await expect(button('Living Room Menu')).toBeVisible()
})

test('what was written about a device that has just left the home can still be copied', async ({ page, platform }) => {
  await openSignedIn(page, residents.ben)
  await page.getByRole('button', { name: 'Living Room Menu' }).tap()
  await page.getByRole('menuitem', { name: 'Report Device Issue' }).tap()
  await page.getByRole('checkbox', { name: 'Other' }).tap()
  await page.getByLabel(/Share more details/).fill('It beeps at night')
  // This changes the platform's world directly, so the page learns of it only by reading the
  // devices again.
  for (const home of platform.world.units) home.devices = home.devices.filter(({ name }) => name !== 'Living Room')
  // What has just been read is read again some seconds later.
  await expect(page.getByText('This device is no longer in your home')).toBeVisible({ timeout: 15_000 })
  // The text must remain readable after the device is gone, or the resident would have to write it
  // anew.
  await expect(page.getByText('It beeps at night')).toBeVisible()
})
