import type { BrowserContext } from '@playwright/test'
import { units } from '../local-platform'

/** Starts the app as for somebody who has seen what is new in it: otherwise that covers the dashboard. */
export const skipNews = (context: BrowserContext) =>
  context.addInitScript((seenIn) => {
    try {
      Object.assign(localStorage, { tourDismissed: 'true', serviceRequest: JSON.stringify(seenIn) })
    } catch {
      // An empty page has no storage, nor does a browser that keeps nothing.
    }
  }, Object.values(units))
