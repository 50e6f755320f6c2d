import { hide, preventAutoHideAsync } from 'expo-splash-screen'
import type { Splash } from './types'

// Otherwise the phone hides it with the first view, which is still empty.
preventAutoHideAsync().catch(() => undefined) // Already hidden.

export const splash: Splash = { hide }
