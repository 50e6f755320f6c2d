import { residents } from '../local-platform'
import { expect, test } from './flow'

test.use({ expectedErrors: [/ERR_INTERNET_DISCONNECTED/] })

test('a screen that the browser has not loaded before the network went says so, and comes with the network', async ({
  page,
  context,
}) => {
  await page.addInitScript(() => localStorage.setItem('onboarded', 'true'))
  await page.goto('/')
  await page.getByRole('button', { name: 'Sign In' }).click()
  await page.getByRole('textbox', { name: 'Email' }).fill(residents.ben.email)
  await page.getByRole('textbox', { name: 'Password' }).fill(residents.ben.password)
  await page.keyboard.press('Enter')
  await expect(page.getByRole('button', { name: 'Dashboard, tab' })).toBeVisible()

  await context.setOffline(true)
  await page.getByRole('button', { name: 'Community, tab' }).click()
  await expect(page.getByText('Not available while offline')).toBeVisible()
  await context.setOffline(false)
  await expect(page.getByRole('heading', { name: 'Community' })).toBeAttached()
})
