import { record } from '../standIn'
import type { ScreenOrientation } from './types'

export const orientation: ScreenOrientation = { lock: (orientation) => record('orientation.lock', orientation) }
