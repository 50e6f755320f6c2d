import type { Page } from '@playwright/test'

/** How often the app has counted what the resident did. */
export const countEvents = (page: Page, event: string) =>
  page.evaluate(
    (name) =>
      window.phone?.asked?.filter(({ details }) => (details as { name?: string } | undefined)?.name === name).length,
    event,
  )
