/*
 * Opens the dialog for a courier's access code in a browser and checks it against a local
 * platform. `open` signs Ben in and goes as far as the choice of a delivery, which sends the
 * creation request with no further button. Faults are therefore registered before the click that
 * sends the request. `codesOf` reads the platform's own world, so the tests compare what the page
 * shows with what is really held there.
 */
import type { Page } from '@playwright/test'
import { residents, units, type Platform } from '../local-platform'
import { expectAccessible } from './expectAccessible'
import { buttonWith as button } from './find'
import { expect, test } from './flow'
import { openSignedIn } from './signIn'

// The flows provoke refused requests and lost replies.
test.use({ expectedErrors: [/status of 422|ERR_/], permissions: ['clipboard-read', 'clipboard-write'] })

const CREATION = 'POST *building-access-codes'

async function open(page: Page) {
  await openSignedIn(page, residents.ben)
  await button(page, 'Access, tab').click()
  await button(page, 'Create Guest Access Code').click()
  await button(page, /Delivery/).click()
}

/**
 * The newest code comes last. The result is undefined if the unit or its access is missing, which
 * makes the comparisons fail instead of throwing.
 */
const codesOf = ({ world }: Platform) =>
  world.units
    .find(({ id }) => id === units.everything)
    ?.access.get(residents.ben.id)
    ?.delivery?.map(({ code }) => code)

test('a courier gets a code that is read digit by digit, copied and listed', async ({ page, platform }) => {
  // Without the delay the progress bar could be gone before the test looks for it.
  platform.addFault({ on: CREATION, delay: 1000 })
  await open(page)
  await expect(page.getByRole('progressbar', { name: 'Loading' })).toBeVisible()
  // The accessible name spells the code out, such as "pound1 2 3 4", so that a screen reader reads
  // four digits and not one number.
  const code = page.locator('[aria-live]').getByRole('img', { name: /^pound(\d ){3}\d$/ })
  await expect(code).toBeVisible()
  await expectAccessible(page)
  await button(page, 'COPY TO CLIPBOARD').click()
  await expect(page.getByText('Copied To clipboard')).toBeVisible()
  const copied = await page.evaluate(() => navigator.clipboard.readText())
  expect([await code.textContent(), codesOf(platform)?.at(-1)]).toEqual([copied, copied])

  await button(page, 'Go back').last().click()
  // One delivery was listed before this test made the second.
  await expect(button(page, /^Delivery.*Available Until/)).toHaveCount(2)
})

test('a refused code gives the reason, and a lost reply costs neither the code nor a second one', async ({
  page,
  platform,
}) => {
  const body = { errors: [{ description: 'The gate is being serviced' }] }
  platform.addFault({ on: CREATION, status: 422, body, times: 1 })
  await open(page)
  await expect(page.getByText('Could not create delivery code: The gate is being serviced')).toBeVisible()
  await button(page, 'Go back').last().click()
  await expect(page.getByText(/^Could not create/)).toBeHidden()

  // The first fault was used up by its single refusal, so the next attempt needs a new one.
  platform.addFault({ on: CREATION, status: 422, body, times: 1 })
  await button(page, 'Create Guest Access Code').click()
  await button(page, /Delivery/).click()
  platform.addFault({ on: CREATION, cutOff: true, times: 1 })
  await button(page, 'Try again').click()
  await expect(button(page, 'COPY TO CLIPBOARD')).toBeEnabled()
  // Two refused requests and the one whose reply was lost: no fourth was sent to find out about
  // it.
  expect(platform.received({ on: CREATION })).toHaveLength(3)
  // The code that was there before and the one made by the request without a reply.
  expect(codesOf(platform)).toHaveLength(2)
})
