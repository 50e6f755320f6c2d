import { defineConfig } from '@playwright/test'
import { join } from 'node:path'
import { webRoot } from '../scripts/build'
import { chromium } from '../scripts/chromium'
import { sketchRoot } from '../scripts/sketches'
import type { Fixtures } from './flow'

export default defineConfig<Fixtures>({
  projects: [
    { name: 'app', testDir: '.', use: { webRoot } },
    { name: 'sketches', testDir: '../sketches', use: { webRoot: sketchRoot } },
  ],
  fullyParallel: true,
  forbidOnly: !!process.env.CI,
  // One slow moment of a busy machine fails nothing; what passes only now is named as unsteady.
  retries: 1,
  timeout: 60_000,
  expect: { timeout: 10_000 },
  outputDir: join(webRoot, '../test-results'),
  use: {
    // A microphone that hears a tone, for flows that allow it.
    launchOptions: { executablePath: chromium(), args: ['--use-fake-device-for-media-stream'] },
    viewport: { width: 390, height: 844 },
    hasTouch: true,
    // Recording takes a third of a flow's time: only the second try of one that has failed is worth it.
    trace: 'on-first-retry',
    screenshot: 'only-on-failure',
  },
})
