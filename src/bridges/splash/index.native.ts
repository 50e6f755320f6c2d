import { hide, preventAutoHideAsync } from 'expo-splash-screen'
import type { Splash } from './types'

// The phone takes it away with the first view otherwise, and that one is still empty.
preventAutoHideAsync().catch(() => undefined) // Gone already: nothing is left to keep.

export const splash: Splash = { hide }
