export { SplashBackground } from './SplashBackground'
