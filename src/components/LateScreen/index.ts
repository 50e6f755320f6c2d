export { lazyScreen } from './lazyScreen'
export { loadScreensAhead } from './screensAhead'
