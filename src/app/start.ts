import { crashReporting } from '../bridges/crashReporting'
import { preloadPicture } from '../components/SplashBackground'
import { getReceivedNotification } from '../hooks/notifications'
import { getStoredApiCredentials } from '../utils/credentials'
import { forgetDeletedApp } from '../utils/deletedApp'
import { client, disableQueryPersistence } from '../utils/queryClient'
import { onboardedQuery } from '../utils/storage'
import { within } from '../utils/timeLimit'
import { getStoredUnitId, unitInfoQuery } from '../utils/units'
import { setup } from './setup'

const READ_AHEAD_LIMIT = 1000

/** The app starts even if something fails, then without storing its cache on the phone. */
export async function start() {
  try {
    await forgetDeletedApp()
    const [result] = await Promise.all([setup(), within(READ_AHEAD_LIMIT, readAhead()).catch(() => undefined)])
    return result
  } catch (error) {
    console.error('[setup]', error)
    crashReporting.captureException(error)
    disableQueryPersistence()
    return { client }
  }
}

/**
 * Reads what decides a signed-in resident's first screen, and loads that screen's code, while the platform renews the
 * tokens: the dashboard then opens without a loading screen.
 */
async function readAhead() {
  if (!(await getStoredApiCredentials())) return preloadPicture()
  const readUnit = async () => {
    if (await getStoredUnitId()) await client.prefetchQuery(unitInfoQuery)
  }
  await Promise.all([
    import('./SignedInStack'),
    import('./TabNavigator'),
    readUnit(),
    client.prefetchQuery(onboardedQuery),
    getReceivedNotification(),
  ])
}
