import { preloadableScreen } from './lazyScreen'

export const { Screen: LazySignedInStack, preload: preloadSignedInStack } = preloadableScreen(
  () => import('./SignedInStack'),
  'SignedInStack',
)
