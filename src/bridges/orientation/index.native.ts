import { lockAsync, OrientationLock } from 'expo-screen-orientation'
import { Platform } from 'react-native'
import type { Orientation, ScreenOrientation } from './types'

const locks = { portrait: OrientationLock.PORTRAIT_UP, landscape: OrientationLock.LANDSCAPE_LEFT }

/** Milliseconds in which an iPhone opens or closes a screen. It may refuse to turn meanwhile, and never makes up for it. */
const SCREEN_CHANGE = 800
let again: ReturnType<typeof setTimeout> | undefined

// Tablets in split view refuse; the app is then as wide as they say.
const turn = (orientation: Orientation) => void lockAsync(locks[orientation]).catch(() => undefined)

export const orientation: ScreenOrientation = {
  lock: (orientation) => {
    turn(orientation)
    clearTimeout(again)
    if (Platform.OS === 'ios') again = setTimeout(() => turn(orientation), SCREEN_CHANGE)
  },
}
