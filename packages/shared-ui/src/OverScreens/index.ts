export { OverScreens } from './OverScreens'
