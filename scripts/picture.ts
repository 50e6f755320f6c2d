/* The picture in README.md: the app by day and by night. Renew it when the looks change: `npm run picture`. */
import { chromium as playwright, type Browser } from '@playwright/test'
import { join } from 'node:path'
import { skipNews } from '../e2e/news'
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
    const screens = [await dashboard(browser, platform.url, 'light'), await dashboard(browser, platform.url, 'dark')]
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

/** Of the unit that has every kind of device. */
async function dashboard(browser: Browser, baseURL: string, colorScheme: 'light' | 'dark') {
  const page = await browser.newPage({ baseURL, viewport: size, colorScheme, deviceScaleFactor: 2 })
  await skipNews(page.context())
  await openSignedIn(page, residents.ana)
  await page.getByRole('button', { name: 'Apartment 311' }).click()
  await page.getByRole('group').first().waitFor()
  await page.waitForLoadState('networkidle')
  await page.evaluate(() => document.fonts.ready)
  await page.waitForTimeout(1000) // Cards fade in.
  return page.screenshot()
}

void picture()
