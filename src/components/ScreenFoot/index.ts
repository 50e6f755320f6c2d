export { ScreenFoot } from './ScreenFoot'
