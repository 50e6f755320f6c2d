import { JSDOM, VirtualConsole } from 'jsdom'
import { startPlatform } from '../../../local-platform'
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

/** The platform that the app under test talks to, without delays; the test closes it. */
export async function startTestPlatform() {
  const platform = await startPlatform({ speed: 'instant' })
  settings.appVersion = '4.9.2'
  settings.platformHost = new URL(platform.url).host
  settings.statusPageUrl = platform.url
  return platform
}
