import { crashReporting } from '../bridges/crashReporting'
import { client, disableQueryPersistence } from '../utils/queryClient'
import { setup } from './setup'

/** The app starts whatever fails: then with a cache that the phone doesn't keep. */
export async function start() {
  try {
    return await setup()
  } catch (error) {
    console.error('[setup]', error)
    crashReporting.captureException(error)
    disableQueryPersistence()
    return { client }
  }
}
