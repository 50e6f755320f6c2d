import { test as base } from '@playwright/test'
import { startPlatform, type Platform } from '../local-platform'
import { windowlessChromium } from '../scripts/chromium'
import { skipNews } from './news'

export { expect } from '@playwright/test'

export interface Fixtures {
  /** What the platform serves: the app or the sketches. */
  webRoot: string
  /** Lines that a page may write to its console as errors, because the flow provokes them. */
  expectedErrors: RegExp[]
  /** Whether the resident has seen the highlights, which otherwise cover the dashboard. */
  hasSeenNews: boolean
}

interface WorkerFixtures {
  /** Only the whole browser opens a microphone, or refuses it, as the flow's permissions say. */
  needsMicrophone: boolean
}

/**
 * A flow has a local platform of its own with a fresh world, and a page that opens from it. Any error in the
 * page's console fails the flow.
 */
export const test = base.extend<Fixtures & { platform: Platform }, WorkerFixtures>({
  needsMicrophone: [false, { option: true, scope: 'worker' }],

  launchOptions: [
    async ({ launchOptions, needsMicrophone }, use) => {
      const isWhole = needsMicrophone || !!process.env.WITH_WINDOW
      await use(isWhole ? launchOptions : { ...launchOptions, executablePath: windowlessChromium() })
    },
    { scope: 'worker' },
  ],

  expectedErrors: [[], { option: true }],

  webRoot: ['', { option: true }],

  hasSeenNews: [true, { option: true }],

  context: async ({ context, hasSeenNews }, use) => {
    if (hasSeenNews) await skipNews(context)
    await context.addInitScript(countTapsApart)
    await use(context)
  },

  platform: async ({ webRoot }, use) => {
    const platform = await startPlatform({ webRoot, compresses: false })
    await use(platform)
    await platform.close()
  },

  baseURL: async ({ platform }, use) => use(platform.url),

  page: async ({ page, expectedErrors }, use) => {
    const errors: string[] = []
    page.on('pageerror', (error) => errors.push(error.stack ?? error.message))
    page.on('console', (message) => {
      if (message.type() === 'error') errors.push(message.text())
    })
    await use(page)
    const unexpected = errors.filter((text) => !expectedErrors.some((expected) => expected.test(text)))
    if (unexpected.length) throw new Error(`The page wrote errors to its console:\n${unexpected.join('\n')}`)
  },
})

/** A flow taps faster than a resident who means each tap: the browser would take two in one place for a double tap. */
function countTapsApart() {
  const countAsOne = (event: MouseEvent) => {
    if (event instanceof PointerEvent && event.pointerType === 'touch')
      Object.defineProperty(event, 'detail', { value: 1 })
  }
  addEventListener('click', countAsOne, { capture: true })
}
