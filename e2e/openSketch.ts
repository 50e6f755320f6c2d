import type { Page } from '@playwright/test'

export interface SketchLook {
  spanish?: boolean
  dark?: boolean
}

/** Opens `sketches/calendar.tsx` by the name "calendar". */
export async function openSketch(page: Page, name: string, { spanish = false, dark = false }: SketchLook = {}) {
  await page.emulateMedia({ colorScheme: dark ? 'dark' : 'light' })
  // The flag for dates, and the language that the whole app takes on with it.
  if (spanish) await page.addInitScript(() => Object.assign(localStorage, { debugSpanish: 'true', language: 'es-US' }))
  await page.goto(`/${name}`, { waitUntil: 'networkidle' })
  await page.evaluate(() => document.fonts.ready)
}
