import { lockAsync, OrientationLock } from 'expo-screen-orientation'
import type { ScreenOrientation } from './types'

const locks = { portrait: OrientationLock.PORTRAIT_UP, landscape: OrientationLock.LANDSCAPE_LEFT }

export const orientation: ScreenOrientation = {
  // Tablets in split view refuse; the app is then as wide as they say.
  lock: (orientation) => void lockAsync(locks[orientation]).catch(() => undefined),
}
