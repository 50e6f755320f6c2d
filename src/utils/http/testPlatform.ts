import { JSDOM, VirtualConsole } from 'jsdom'
import { startPlatform, type Platform } from '../../../local-platform'
import { settings } from '../settings'

const { window } = new JSDOM('', { url: 'http://localhost', virtualConsole: new VirtualConsole() })

/**
 * What the phones and the browser send requests with, and Jest lacks. The HTTP client looks for it while it loads, so
 * that tests import this file first.
 */
globalThis.XMLHttpRequest = class extends window.XMLHttpRequest {
  constructor() {
    super()
    // After a network failure jsdom forgets to end the request's time limit, which keeps Jest waiting.
    this.addEventListener('error', () => (this.timeout = 0))
  }
}

const running: Platform[] = []
afterAll(async () => {
  const { client } = await import('../queryClient')
  client.clear()
  await Promise.all(running.map((platform) => platform.close()))
})

/** The platform that the app under test talks to, without delays. It ends with the file's last test. */
export async function startTestPlatform() {
  const platform = await startPlatform({ speed: 'instant' })
  running.push(platform)
  settings.appVersion = '4.9.2'
  settings.platformHost = new URL(platform.url).host
  settings.statusPageUrl = platform.url
  return platform
}
