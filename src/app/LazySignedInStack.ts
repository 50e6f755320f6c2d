/*
 * Loads the signed-in screens when needed, or ahead through `preloadSignedInStack`.
 */
import { preloadableScreen } from '../components/LateScreen'

export const { Screen: LazySignedInStack, preload: preloadSignedInStack } = preloadableScreen(
  () => import('./SignedInStack'),
  'SignedInStack',
)
