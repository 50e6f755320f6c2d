export { lazyScreen, preloadableScreen } from './lazyScreen'
