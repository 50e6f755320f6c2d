import { lazyView } from '@habitra/utils'
import type { ComponentType } from 'react'
import { createLateScreen } from './createLateScreen'
import { noteScreen } from './screensAhead'

/**
 * A screen whose code loads when it is first opened, or ahead of that: `lazyScreen(() => import('../screens/Login'), 'Login')`.
 * Once the code is there, as it always is on phones, the screen shows in the first drawing. In a browser it can fail to
 * load: then the screen says so, and tries again.
 */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
  options?: { isOneTapAway?: boolean },
) {
  const loadScreen = async () => (await load())[name]
  noteScreen(loadScreen, options)
  return lazyView(load, name, () => createLateScreen(loadScreen))
}
