import { AxeBuilder } from '@axe-core/playwright'
import type { Page } from '@playwright/test'
import { expect } from './flow'

/** Searches all that the page shows. */
export async function expectAccessible(page: Page) {
  // Colours on their way to others have no contrast yet.
  await page.waitForTimeout(1000)
  const { violations } = await new AxeBuilder({ page }).analyze()
  expect(violations.map(({ id, nodes }) => [id, ...nodes.map(({ html }) => html)])).toEqual([])
}
