export { lazyScreen } from './lazyScreen'
export { onScreenSettled } from './settledScreens'
export { loadScreensAhead } from './screensAhead'
