export { SplashBackground } from './SplashBackground'
export { isPictureLoaded, preloadPicture } from './pictures'
