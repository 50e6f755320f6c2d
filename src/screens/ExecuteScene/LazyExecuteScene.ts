import { preloadableScreen } from '../../components/LateScreen'

export const { Screen: ExecuteScene, preload: preloadExecuteScene } = preloadableScreen(
  () => import('./ExecuteScene'),
  'ExecuteScene',
)
