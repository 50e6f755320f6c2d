/* The picture in README.md: the app by day and by night. Renew it when the looks change: `npm run picture`. */
import { chromium as playwright, type Browser } from '@playwright/test'
import { join } from 'node:path'
import { openSignedIn } from '../e2e/signIn'
import { residents, startPlatform } from '../local-platform'
import { buildWeb, root, webRoot } from './build'
import { chromium } from './chromium'

const size = { width: 360, height: 740 }

async function picture() {
  await buildWeb()
  const platform = await startPlatform({ webRoot })
  const browser = await playwright.launch({ executablePath: chromium() })
  try {
    const screens = [
      await dashboard(browser, { address: platform.url, colorScheme: 'light', apartment: 'Apartment 311' }),
      await dashboard(browser, { address: platform.url, colorScheme: 'dark', apartment: 'Apartment 311' }),
    ]
    const page = await browser.newPage({ deviceScaleFactor: 2 })
    await page.setContent(`<style>
      body { margin: 0; width: max-content; padding: 24px; display: flex; gap: 24px }
      img { width: ${size.width}px; border-radius: 32px; border: 1px solid #8886 }
    </style>${screens.map((screen) => `<img src="data:image/png;base64,${screen.toString('base64')}">`).join('')}`)
    await page.locator('body').screenshot({ path: join(root, 'README.png'), omitBackground: true })
  } finally {
    await browser.close()
    await platform.close()
  }
}

interface View {
  address: string
  colorScheme: 'light' | 'dark'
  apartment: string
}

async function dashboard(browser: Browser, { address, colorScheme, apartment }: View) {
  const page = await browser.newPage({ baseURL: address, viewport: size, colorScheme, deviceScaleFactor: 2 })
  await openSignedIn(page, residents.ana)
  await page.getByRole('button', { name: apartment }).click()
  await page.getByRole('group').first().waitFor()
  await page.waitForLoadState('networkidle')
  await page.evaluate(() => document.fonts.ready)
  await page.waitForTimeout(1000) // Cards fade in.
  return page.screenshot()
}

void picture()
