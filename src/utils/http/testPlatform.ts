import { startPlatform, type Platform } from '../../../local-platform'
import { settings } from '../settings'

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
