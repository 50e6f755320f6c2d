export { ExecuteScene, preloadExecuteScene } from './LazyExecuteScene'
