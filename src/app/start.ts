import { crashReporting } from '../bridges/crashReporting'
import { getStoredApiCredentials } from '../utils/credentials'
import { client, disableQueryPersistence } from '../utils/queryClient'
import { setup } from './setup'

/** The app starts whatever fails: then with a cache that the phone doesn't keep. */
export async function start() {
  loadTabsAhead().catch(() => undefined) // Then they load when they show.
  try {
    return await setup()
  } catch (error) {
    console.error('[setup]', error)
    crashReporting.captureException(error)
    disableQueryPersistence()
    return { client }
  }
}

/** Whoever is signed in sees the dashboard next: its code loads while the platform renews the tokens. */
async function loadTabsAhead() {
  if (await getStoredApiCredentials()) await Promise.all([import('./TabNavigator'), import('../screens/Dashboard')])
}
