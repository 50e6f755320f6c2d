/*
 * These tests rename a device against the local platform and make the request slow or refused.
 * Each sets its fault first and then goes through the shared steps that open the editor and fill
 * in the new name.
 */
import type { Page } from '@playwright/test'
import { expect, test } from '../e2e/flow'
import { openSketch } from '../e2e/openSketch'

// The second test provokes this status on purpose.
test.use({ expectedErrors: [/422/] })

const rename = 'PATCH /v2/devices/*'
const field = (page: Page) => page.getByRole('textbox', { name: 'Name' })
const save = (page: Page) => page.getByRole('button', { name: 'Save changes' })

async function enterName(page: Page) {
  await openSketch(page, 'deviceName')
  await page.getByRole('button', { name: 'Rename Front Door' }).tap()
  await field(page).fill('Blue Door')
}

test('while a new name is on its way nothing can be changed or sent again', async ({ page, platform }) => {
  // Two seconds leave time to look at the locked field and button while the request is still open.
  platform.addFault({ on: rename, delay: 2000 })
  await enterName(page)
  await field(page).press('Enter')
  await expect(field(page)).not.toBeEditable()
  await expect(save(page)).toBeDisabled()
  await expect(field(page)).toBeHidden()
  // Counted after the editor has closed, when the request is through.
  expect(platform.received({ on: rename })).toHaveLength(1)
})

test('a refused name stays in the field, and the error goes with the next try', async ({ page, platform }) => {
  // The fault applies once, so the second try succeeds.
  platform.addFault({ on: rename, status: 422, times: 1 })
  await enterName(page)
  await save(page).tap()
  await expect(page.getByText('An error occurred')).toBeVisible()
  await expect(field(page)).toHaveValue('Blue Door')
  await save(page).tap()
  await expect(field(page)).toBeHidden()
  await expect(page.getByText('An error occurred')).toBeHidden()
})
