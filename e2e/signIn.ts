import type { Page } from '@playwright/test'

interface Account {
  email: string
  password: string
}

/** From the tour's last word to whatever stands behind the sign-in screen. */
export async function signIn(page: Page, { email, password }: Account) {
  await page.getByRole('button', { name: 'Sign In' }).click()
  await page.getByRole('textbox', { name: 'Email' }).fill(email)
  await page.getByRole('textbox', { name: 'Password' }).fill(password)
  await page.keyboard.press('Enter')
}

/** Opens the app as somebody who has seen the tour of the home. */
export async function openSignedIn(page: Page, account: Account) {
  await page.addInitScript(() => localStorage.setItem('onboarded', 'true'))
  await page.goto('/')
  await signIn(page, account)
}
