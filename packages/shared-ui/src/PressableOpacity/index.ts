export { PressableOpacity } from './PressableOpacity'
export { touchReach } from './touchReach'
