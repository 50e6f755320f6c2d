import { lazyView } from '@habitra/utils'
import type { ComponentType } from 'react'
import { createLateScreen } from './createLateScreen'
import { tellScreenSettled } from './settledScreens'
import { noteScreen } from './screensAhead'

interface LazyScreenOptions {
  isOneTapAway?: boolean
  /** Loads only when it is opened, which residents never do. */
  isForDevelopers?: boolean
}

/**
 * A screen whose code loads when it is first opened, or ahead of that: `lazyScreen(() => import('../screens/Login'), 'Login')`.
 * Once the code is there, as it always is on phones, the screen shows in the first drawing. In a browser it can fail to
 * load: then the screen says so, and tries again.
 */
export function lazyScreen<Name extends string>(
  load: () => Promise<Record<Name, ComponentType>>,
  name: Name,
  { isForDevelopers = false, ...options }: LazyScreenOptions = {},
) {
  const loadScreen = async () => (await load())[name]
  if (!isForDevelopers) noteScreen(loadScreen, options)
  const loadOpened = () => {
    const loading = load()
    loading.then(tellScreenSettled, tellScreenSettled)
    return loading
  }
  return lazyView(loadOpened, name, () => createLateScreen(loadScreen))
}
